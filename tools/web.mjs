// Makes the browser build: a static site for any web server.
import { cpSync, createReadStream, createWriteStream, existsSync, readdirSync, renameSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { pipeline } from 'node:stream/promises';
import { constants, createBrotliCompress, createGzip } from 'node:zlib';
import { compileAhead } from './compile-ahead.mjs';
import { writePolicy } from './policy.js';
import { preloadSignIn } from './preload.mjs';
import { readSettings } from './settings.js';
import { cutSharedCode } from './shared-code.mjs';
import { checkForOldBrowsers } from './old-browsers.mjs';
import { expo, filesIn, fingerprint, inTurn, once, removeOld } from './steps.mjs';

/**
 * What the fingerprint of a build covers. The paths are relative to the project root, which
 * steps.mjs makes the working directory. An input missing here could change without causing a new
 * build.
 */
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
  'patches',
  'tools',
];
const SHARED_BUILDS = 'dist/tested';
const TEXTS = /\.(html|js|css|json|svg|ttf)$/;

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

/**
 * Settings count as well as files, so another BASE_URL in the environment leads to a new build.
 * Invalid settings throw here, before any building starts.
 */
const sourceOf = (env) =>
  fingerprint(
    SOURCES.flatMap(filesIn).filter((file) => !/\.test\.tsx?$/.test(file)),
    readSettings({ ...process.env, ...env }),
    env,
  );

/**
 * Starts from an empty folder and changes the exported site in place, so each step sees the files
 * as the previous one left them. A failed export leaves no folder behind.
 */
async function exportSite(folder, env) {
  rmSync(folder, { recursive: true, force: true });
  const { code, output } = await expo(['export', '-p', 'web', '--output-dir', folder], env);
  if (code !== 0) {
    rmSync(folder, { recursive: true, force: true });
    throw new Error(`The app could not be built:\n${output}`);
  }
  cutSharedCode(folder);
  if (!env.OTHER_APP) {
    preloadSignIn(folder);
    compileAhead(folder);
  }
  await checkForOldBrowsers(folder);
  writePolicy(folder, env);
}

export async function buildWeb({ folder = 'dist/web', env = {} } = {}) {
  await once({
    target: folder,
    input: sourceOf(env),
    title: `Building the app for the browser (${folder}) …`,
    work: async () => {
      // Built beside the target under a name of its own, so an error in the export or the
      // compression leaves the previous build in place.
      const fresh = `${folder}.${process.pid}`;
      await exportSite(fresh, env);
      await compress(fresh);
      // A rename can't replace a folder that has files in it, so the old build has to go first.
      rmSync(folder, { recursive: true, force: true });
      renameSync(fresh, folder);
    },
  });
  return folder;
}

export const PRACTICE = { ENV: 'DEVELOPMENT' };
export const GALLERY = { ...PRACTICE, OTHER_APP: 'gallery/App.tsx' };

export const buildGallery = () => buildWeb({ folder: 'dist/gallery', env: GALLERY });

/** Makes a build of the current source in `folder`. Parallel test runs of the same source share one build. */
export async function buildForTests(folder, env) {
  const source = sourceOf(env);
  const shared = join(SHARED_BUILDS, source.slice(0, 16));
  // Also creates the parent folder if it is missing, which the rename below relies on.
  removeOld(SHARED_BUILDS);
  // Runs with the same source share this lock: the first one builds, and those that waited then
  // find its copy.
  await inTurn(shared, async () => {
    if (existsSync(shared)) return cpSync(shared, folder, { recursive: true });
    await exportSite(folder, env);
    // If a file was saved during the build, it is unclear which version was built, so the build isn't shared.
    if (sourceOf(env) !== source) return;
    // Copied under another name first, so that a folder called `shared` is complete whenever it
    // exists; an interrupted copy is never taken for a build.
    cpSync(folder, `${shared}.part`, { recursive: true });
    renameSync(`${shared}.part`, shared);
  });
  return folder;
}
