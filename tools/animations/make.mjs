// Writes src/asset/animations: one file for each scene. Run: node tools/animations/make.mjs [name …]
import { mkdir, readdir, writeFile } from 'node:fs/promises';
import { written } from './lottie.mjs';

const folder = new URL('../../src/asset/animations/', import.meta.url);
/**
 * A scene's file name is also its name on the command line and that of its JSON file.
 */
const scenes = (await readdir(new URL('scenes/', import.meta.url))).map((file) => file.replace('.mjs', ''));
const wanted = process.argv.slice(2);

await mkdir(folder, { recursive: true });
// Without names, all scenes are written. Importing inside the loop builds only the chosen ones.
for (const name of scenes.filter((scene) => !wanted.length || wanted.includes(scene))) {
  const { default: scene } = await import(`./scenes/${name}.mjs`);
  await writeFile(new URL(`${name}.json`, folder), written(scene));
}
