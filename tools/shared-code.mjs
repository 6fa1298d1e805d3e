// Expo puts every module that two lazy chunks share into one file, `__common`, and loads it before the app. That file
// grows with every screen. Here it is cut in three, and a part is loaded only with a chunk that needs it.
import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const SCRIPTS = '/_expo/static/js/web/';

/** Each part holds what its chunks need beyond the parts before it. Chunks are named after their first file. */
const PARTS = [
  {
    name: 'signin',
    chunks: ['Slider', 'ForceUpdate', 'GetNationalCode', 'GetPhoneNumber', 'PasswordStep', 'ErrorModalRequest'],
  },
  { name: 'home', chunks: ['AllScreenTabNavigator', 'AuthenticationModal', 'OtpModal', 'BiometricError'] },
  { name: 'rest' },
];

// Metro writes a module as `__d(function(…){…},id,dependencies);` and an `import()` in it as `…(d[3],d.paths)`.
const MODULE = /^(.*\}),(\d+),(\[[\w,]*\]|\{(?:"\d+":\w+,?)*(?:"paths":\{[^{}]*\})?\})\);\s*$/s;
const LAZY_IMPORT = /\([\w$]+\[(\d+)\],[\w$]+\.paths\b/g;

function readModule(text) {
  const [, code, id, list] = MODULE.exec(text) ?? [];
  if (!code) throw new Error(`tools/shared-code.mjs can't read the module that ends in: ${text.slice(-200)}`);
  const { paths = {}, ...ids } = JSON.parse(list);
  const lazy = new Set([...code.matchAll(LAZY_IMPORT)].map(([, index]) => index));
  const idsOf = (isLazy) => Object.keys(ids).flatMap((index) => (lazy.has(index) === isLazy ? [ids[index]] : []));
  return { text, code, id: Number(id), ids, paths, imports: idsOf(false), lazyImports: idsOf(true) };
}

/** The modules of a script, and the calls at its end that start the app. */
function readScript(text) {
  const [start] = /(?:^__r\(\d+\);\s*)*$(?![^])/m.exec(text);
  const modules = text.slice(0, text.length - start.length).split(/^(?=__d\()/m);
  return { modules: modules.map(readModule), start };
}

/** The given modules and all shared modules that they need. */
function neededBy(modules, shared) {
  const reached = new Set(modules);
  for (const { imports } of reached) for (const id of imports) if (shared.has(id)) reached.add(shared.get(id));
  return [...reached].filter(({ id }) => shared.has(id));
}

/**
 * A module that is imported lazily in one place and directly in another has no file of its own. Its lazy import then
 * gets the path "#id".
 */
function writeModule({ text, code, id, ids, paths, lazyImports }, shared) {
  const missing = lazyImports.filter((lazy) => shared.has(lazy)).map((lazy) => [lazy, `#${lazy}`]);
  if (missing.length === 0) return text;
  return `${code},${id},${JSON.stringify({ ...ids, paths: { ...paths, ...Object.fromEntries(missing) } })});\n`;
}

// This function runs in the page and wraps Expo's own loader. A chunk and its parts are loaded in parallel, but their
// modules are defined only when all have arrived: `import()` uses any module as soon as it is defined, and one that
// runs too early stays broken.
//
// A file that fails is requested once more: the page preloads some of them, and when a preload has failed, a browser
// fails the next request for that file too, without asking the server.
function loadWithParts(parts, needs) {
  const arrived = (globalThis.__arrived = {});
  const nameOf = (path) => path.split('/').pop();
  let load;
  const loadAll = async (path) => {
    const files = parts.slice(0, needs[nameOf(path)]).concat(path[0] === '#' ? [] : path);
    await Promise.all(files.map((file) => load(file).catch(() => load(file))));
    for (const name of files.map(nameOf)) {
      arrived[name]?.();
      delete arrived[name];
    }
  };
  Object.defineProperty(globalThis, '__loadBundleAsync', {
    get: () => loadAll,
    set(expos) {
      load = expos;
    },
  });
}

export function cutSharedCode(site) {
  const folder = join(site, SCRIPTS);
  const page = join(site, 'index.html');
  const html = readFileSync(page, 'utf8');
  const common = readdirSync(folder).find((name) => name.startsWith('__common-'));
  if (!common) return;

  // Metro's runtime and workers begin differently, and have no shared modules.
  const scripts = new Map(
    readdirSync(folder)
      .map((name) => [name, readFileSync(join(folder, name), 'utf8')])
      .filter(([, text]) => text.startsWith('__d('))
      .map(([name, text]) => [name, readScript(text)]),
  );
  const shared = new Map(scripts.get(common).modules.map((module) => [module.id, module]));
  scripts.delete(common);
  rmSync(join(folder, common));

  const textOf = (modules) => modules.map((module) => writeModule(module, shared).trimEnd()).join('\n');
  // Brackets around a function tell the browser that it will be called at once. Otherwise the browser would parse the
  // whole file twice.
  const writeChunk = (name, text) =>
    writeFileSync(join(folder, name), `__arrived[${JSON.stringify(name)}]=(function(){\n${text}\n})`);

  const partOf = new Map();
  const parts = PARTS.map(({ name, chunks }, part) => {
    const isOwn = (file) => chunks.some((chunk) => file.startsWith(`${chunk}-`));
    const roots = chunks
      ? [...scripts].flatMap(([file, { modules }]) => (isOwn(file) ? modules : []))
      : shared.values();
    const modules = neededBy(roots, shared).filter(({ id }) => !partOf.has(id));
    for (const { id } of modules) partOf.set(id, part);
    const text = textOf(modules);
    const file = `shared-${name}-${createHash('md5').update(text).digest('hex')}.js`;
    writeChunk(file, text);
    return SCRIPTS + file;
  });

  // How many of the parts each path needs. Paths that need all of them, which most do, aren't listed, so a new screen
  // adds nothing to the page.
  const needs = {};
  const list = (path, modules) => {
    const count = Math.max(0, ...neededBy(modules, shared).map(({ id }) => partOf.get(id) + 1));
    if (count < parts.length) needs[path] = count;
  };
  for (const [name, { modules, start }] of scripts) {
    if (html.includes(name)) {
      if (neededBy(modules, shared).length > 0) throw new Error(`The first load (${name}) needs shared code.`);
      writeFileSync(join(folder, name), `${textOf(modules)}\n${start}`);
    } else {
      list(name, modules);
      writeChunk(name, textOf(modules));
    }
  }
  for (const { lazyImports } of [...shared.values(), ...[...scripts.values()].flatMap(({ modules }) => modules)])
    for (const id of lazyImports) if (shared.has(id)) list(`#${id}`, [shared.get(id)]);

  const tag = `<script src="${SCRIPTS}${common}" defer></script>`;
  if (!html.includes(tag)) throw new Error(`The page doesn't load ${common} as tools/shared-code.mjs expects.`);
  const loader = `<script>(${loadWithParts})(${JSON.stringify(parts)},${JSON.stringify(needs)})</script>`;
  writeFileSync(page, html.split(tag).join(loader));
}
