/** @jest-environment node */
const { execFileSync } = require('node:child_process');
const { mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } = require('node:fs');
const { tmpdir } = require('node:os');
const { join } = require('node:path');
const { pathToFileURL } = require('node:url');
const { createContext, runInContext } = require('node:vm');

const SCRIPTS = '/_expo/static/js/web/';

/**
 * Must keep the shape that the tool's module pattern reads: importing(12, 11) gives a module with
 * id 12 and the dependency list [11].
 */
const importing = (id, ...ids) => `__d(function(g,r,i,a,m,e,d){},${id},[${ids}]);`;
/**
 * Dependency 0 is the lazy one, because the code passes d[0] together with d.paths; dependency 1
 * is an ordinary import. The empty paths object leaves the tool to fill in the path.
 */
const importingLazily = (id, lazy) =>
  `__d(function(g,r,i,a,m,e,d){e.open=()=>r(d[1])(d[0],d.paths)},${id},{"0":${lazy},"1":1,"paths":{}});`;

const [BUTTON, TEXT, CARD, PICKER, SHEET] = [10, 11, 12, 13, 14];

/**
 * BUTTON and TEXT import each other, so the walk through imports must survive a cycle. SHEET is
 * imported lazily by 0 and 21 but directly by 40, which is why it sits in the common file. The
 * expected cut is BUTTON and TEXT, then CARD, then PICKER and SHEET.
 */
const FILES = {
  'index-0.js': [importingLazily(0, SHEET), importing(1), '__r(0);'],
  '__common-0.js': [
    importing(BUTTON, TEXT, 1),
    importing(TEXT, BUTTON),
    importing(CARD, TEXT),
    importing(PICKER),
    importing(SHEET, PICKER),
  ],
  'PasswordStep-0.js': [importing(20, BUTTON), importingLazily(21, SHEET)],
  'AllScreenTabNavigator-0.js': [importing(30, CARD)],
  'entry-0.js': [importing(40, SHEET, CARD)],
  'wind-0.js': [importing(50, 1)],
};

let site;

beforeAll(() => {
  site = mkdtempSync(join(tmpdir(), 'site-'));
  mkdirSync(join(site, SCRIPTS), { recursive: true });
  for (const [name, lines] of Object.entries(FILES)) writeFileSync(join(site, SCRIPTS, name), lines.join('\n'));
  // The loader replaces the first tag, so it stands before the script that starts the app.
  const tags = ['__common-0.js', 'index-0.js'].map((name) => `<script src="${SCRIPTS}${name}" defer></script>`);
  writeFileSync(join(site, 'index.html'), tags.join(''));
  const tool = pathToFileURL(join(__dirname, 'shared-code.mjs'));
  execFileSync(process.execPath, ['-e', `import('${tool}').then((tool) => tool.cutSharedCode(process.argv[1]))`, site]);
});

afterAll(() => rmSync(site, { recursive: true }));

/** Simulates the page after its first load. It records the dependencies of every defined module, by id. */
function openPage() {
  const defined = new Map();
  const page = createContext({ __d: (_, id, dependencies) => defined.set(id, dependencies), __r: jest.fn() });
  const runFile = (path) => runInContext(readFileSync(join(site, path), 'utf8'), page);
  runInContext(/<script>(.*?)<\/script>/s.exec(readFileSync(join(site, 'index.html'), 'utf8'))[1], page);
  runFile(`${SCRIPTS}index-0.js`);
  // This reaches the setter that the inline script defined, so it only supplies the inner loader;
  // reading the property afterwards returns the wrapper. It has to be async because the wrapper
  // calls catch on its result.
  page.__loadBundleAsync = async (path) => runFile(path);
  return { page, defined };
}

test.each([
  ['wind-0.js', [50]],
  ['PasswordStep-0.js', [BUTTON, TEXT, 20, 21]],
  ['AllScreenTabNavigator-0.js', [BUTTON, TEXT, CARD, 30]],
  ['entry-0.js', [BUTTON, TEXT, CARD, PICKER, SHEET, 40]],
])('%s comes with the shared code that it needs, and no later part', async (chunk, ids) => {
  const { page, defined } = openPage();
  await page.__loadBundleAsync(SCRIPTS + chunk);
  // Comparing whole sets also catches modules that came too early, such as CARD with PasswordStep.
  // Modules 0 and 1 are from the first load.
  expect(new Set(defined.keys())).toEqual(new Set([0, 1, ...ids]));
});

test('a module that is imported both lazily and outright can still be loaded by itself', async () => {
  const { page, defined } = openPage();
  expect(page.__r).toHaveBeenCalledWith(0);
  // The path is "#14". It names no file, so the wrapper loads only shared parts, here all three
  // because SHEET is in the last.
  await page.__loadBundleAsync(defined.get(0).paths[SHEET]);
  expect([...defined.keys()]).toEqual(expect.arrayContaining([SHEET, PICKER]));
});
