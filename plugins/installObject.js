const { cpSync } = require('node:fs');
const { join } = require('node:path');
const { withDangerousMod, withMainApplication } = require('expo/config-plugins');
const insertBefore = require('./insertBefore');

/** Puts the Kotlin object of this name into the generated Android project, and calls its `install` before React Native loads. */
module.exports = (config, folder, name) => {
  const copied = withDangerousMod(config, [
    'android',
    (changed) => {
      const sources = join(changed.modRequest.platformProjectRoot, 'app/src/main/java/ir/tavoro');
      cpSync(join(__dirname, `${name}.kt`), join(sources, folder, `${name}.kt`));
      return changed;
    },
  ]);
  return withMainApplication(copied, (changed) => {
    changed.modResults.contents = insertBefore(
      changed.modResults.contents,
      '    loadReactNative(this)',
      `    ir.tavoro.${folder}.${name}.install(this)`,
    );
    return changed;
  });
};
