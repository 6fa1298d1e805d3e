import { readdirSync } from 'node:fs';
import { join } from 'node:path';

const ROOT = join(__dirname, '..');

/** The files chosen with `npm test -- <feature> --phones`. Without a choice, everything is rendered. */
const chosen = process.env.CHOSEN_FILES?.split('\n');

export const isWholeApp = chosen === undefined;

const filesIn = (folder: string) =>
  readdirSync(join(ROOT, folder), { recursive: true, encoding: 'utf8' }).map((file) =>
    join(folder, file).replaceAll('\\', '/'),
  );

/** Loads the files whose paths from the project's root match. */
export const modules = <Exports>(path: RegExp) =>
  (chosen ?? ['src', 'gallery'].flatMap(filesIn))
    .filter((file) => path.test(file))
    .sort()
    .map((file) => ({ file, exports: require(join(ROOT, file)) as Exports }));
