// The browser build: a static site that any server can hand out.
import {
  createReadStream,
  createWriteStream,
  existsSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import { pipeline } from 'node:stream/promises';
import { constants, createBrotliCompress, createGzip } from 'node:zlib';
import { expo, fingerprint, once } from './steps.mjs';

const { readSettings } = createRequire(import.meta.url)('./settings.js');

const SOURCES = [
  'src',
  'public',
  'bench',
  'gallery',
  'index.ts',
  'app.config.ts',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
  'tools/web.mjs',
  'tools/kit-imports.js',
];
const TEXTS = /\.(html|js|css|json|svg|ttf)$/;

// Code that several screens share is wanted after the first frame, not before it (src/core/navigation/lazyScreen.web.ts).
const deferSharedCode = (html) =>
  html.replace(/<script src="([^"]*__common-[^"]+)" defer><\/script>/, '<link id="shared-code" href="$1">');

async function compress(folder) {
  const files = readdirSync(folder, { recursive: true }).filter((name) => TEXTS.test(name));
  await Promise.all(
    files.flatMap((name) => {
      const file = join(folder, name);
      const brotli = createBrotliCompress({ params: { [constants.BROTLI_PARAM_QUALITY]: 9 } });
      return [
        pipeline(createReadStream(file), createGzip({ level: 9 }), createWriteStream(`${file}.gz`)),
        pipeline(createReadStream(file), brotli, createWriteStream(`${file}.br`)),
      ];
    }),
  );
}

export async function buildWeb({ folder = 'dist/web', env = {} } = {}) {
  const settings = readSettings({ ...process.env, ...env });
  await once({
    target: folder,
    input: fingerprint(SOURCES, settings, env),
    title: `Building the app for the browser (${folder}) …`,
    work: async () => {
      const fresh = `${folder}.${process.pid}`;
      rmSync(fresh, { recursive: true, force: true });
      const { code, output } = await expo(['export', '-p', 'web', '--output-dir', fresh], env);
      if (code !== 0) throw new Error(`The app could not be built:\n${output}`);
      const page = join(fresh, 'index.html');
      writeFileSync(page, deferSharedCode(readFileSync(page, 'utf8')));
      await compress(fresh);
      if (existsSync(folder)) rmSync(folder, { recursive: true });
      renameSync(fresh, folder);
    },
  });
  return folder;
}

export const buildGallery = () => buildWeb({ folder: 'dist/gallery', env: { OTHER_APP: 'gallery/App.tsx' } });
