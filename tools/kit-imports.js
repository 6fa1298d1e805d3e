// Screens import the kit's components by name from its index. Bundled as written, each import would load the whole kit,
// so every name is imported from its own file instead.
const { readFileSync } = require('node:fs');
const { join } = require('node:path');

const INDEX = join(__dirname, '../src/components/index.ts');

function parse(text) {
  const names = new Map();
  for (const [, list, file] of text.matchAll(/export \{([^}]+)\} from '\.\/([^']+)'/g)) {
    for (const entry of list.split(',').map((part) => part.trim())) {
      if (!entry || entry.startsWith('type ')) continue;
      const [own, name = own] = entry.split(' as ');
      names.set(name, { own, file: `@/components/${file}` });
    }
  }
  return names;
}

let last = {};

/** The exports of the kit's index: a map from the public name to the file and the name there. */
function readIndex() {
  const text = readFileSync(INDEX, 'utf8');
  if (text !== last.text) last = { text, names: parse(text) };
  return last.names;
}

const BY_NAME = '@/components?';

function find(name) {
  const found = readIndex().get(name);
  if (!found) throw new Error(`The kit has no "${name}": see src/components/index.ts.`);
  return found;
}

/**
 * For Metro's resolver: the file of a module name such as "@/components?Button". Other module names are returned
 * unchanged.
 */
exports.resolveKit = (module) => (module.startsWith(BY_NAME) ? find(module.slice(BY_NAME.length)).file : module);

exports.kitFiles = () => Object.fromEntries(readIndex());

/**
 * The names that the index renames on export. Nothing else in the index affects the files that Metro has compiled and
 * cached.
 */
exports.renamedInKit = () =>
  [...readIndex()].filter(([name, { own }]) => name !== own).map(([name, { own }]) => `${own} as ${name}`);

/**
 * The Babel plugin that splits the imports. With `byName` it leaves finding the file to `resolveKit`, so that cached
 * files stay valid when a component is added or moved.
 */
exports.kitImports = ({ types: t }, { byName }) => ({
  visitor: {
    ImportDeclaration(path) {
      const { source, specifiers, importKind } = path.node;
      if (source.value !== '@/components' || importKind === 'type') return;
      path.replaceWithMultiple(
        specifiers
          .filter((specifier) => specifier.importKind !== 'type')
          .map((specifier) => {
            if (!t.isImportSpecifier(specifier)) throw path.buildCodeFrameError('Import from the kit by name.');
            const { name } = specifier.imported;
            const { own, file } = find(name);
            return t.importDeclaration(
              [t.importSpecifier(specifier.local, t.identifier(own))],
              t.stringLiteral(byName ? BY_NAME + name : file),
            );
          }),
      );
    },
  },
});
