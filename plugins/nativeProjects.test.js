/** @jest-environment node */
// These tests don't compile native code. They read the files that Gradle and Xcode would be given.
const { execFileSync } = require('node:child_process');
const {
  cpSync,
  existsSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} = require('node:fs');
const { tmpdir } = require('node:os');
const { dirname, join } = require('node:path');

/**
 * This folder's parent, so the paths below don't depend on where Jest is started.
 */
const ROOT = dirname(__dirname);
const read = (...path) => readFileSync(join(...path), 'utf8');

/**
 * The lock file's keys are folders relative to the root, such as `node_modules/jail-monkey`. The
 * project's own key is empty and is dropped. So are packages that aren't installed on this
 * machine, for instance those for another system: `readdirSync` below would throw on them.
 */
const libraries = Object.keys(JSON.parse(read(ROOT, 'package-lock.json')).packages).filter(
  (folder) => folder && existsSync(join(ROOT, folder)),
);

test('no library asks for jcenter(), which Gradle 9 no longer has', () => {
  const scripts = libraries
    .flatMap((folder) => ['build.gradle', 'build.gradle.kts'].map((name) => join(folder, 'android', name)))
    .filter((script) => existsSync(join(ROOT, script)));
  // Proves that the search finds scripts: an empty list would pass the next check too. When this
  // library goes, name another one here.
  expect(scripts).toContain(join('node_modules/react-native-rsa-native/android/build.gradle'));
  // Nothing before the call may be a slash, so `    jcenter()` counts and `// jcenter()` doesn't.
  expect(scripts.filter((script) => /^[^/\n]*\bjcenter\(/m.test(read(ROOT, script)))).toEqual([]);
});

test('no library asks for the pod "React-Codegen", which React Native no longer has and a stranger holds', () => {
  const specs = libraries.flatMap((folder) =>
    readdirSync(join(ROOT, folder))
      .filter((name) => name.endsWith('.podspec'))
      .map((name) => join(folder, name)),
  );
  expect(specs).toContain(join('node_modules/jail-monkey/jail-monkey.podspec'));
  // Some libraries mention React-Codegen only for old versions of React Native, which lack this function.
  const isForOldOnes = /install_modules_dependencies[^]*\belse\b[^]*React-Codegen/;
  // A spec passes without the pod's name, or with it after an `else` that itself follows
  // `install_modules_dependencies`. A bare `s.dependency "React-Codegen"` is reported.
  const asks = (spec) => spec.includes('React-Codegen') && !isForOldOnes.test(spec);
  expect(specs.filter((spec) => asks(read(ROOT, spec)))).toEqual([]);
});

describe('the generated projects', () => {
  // One generated project serves the tests below, so they may only read it.
  let project;
  // Writes the native folders into `project`, its working directory. A failing command throws, and
  // so fails `beforeAll`.
  const generate = () =>
    execFileSync(process.execPath, [join(ROOT, 'node_modules/expo/bin/cli'), 'prebuild', '--no-install'], {
      cwd: project,
      stdio: 'pipe',
      env: { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', GOOGLE_SERVICES_FILE: 'push.json' },
    });

  beforeAll(() => {
    project = mkdtempSync(join(tmpdir(), 'tavoro-phones-'));
    // A file elsewhere that the configuration comes to need must be added here, because it runs in
    // the copy.
    for (const name of ['package.json', 'app.config.ts', 'plugins', 'src/asset/app'])
      cpSync(join(ROOT, name), join(project, name), { recursive: true });
    // Windows lets a user without special rights make a junction, unlike a symbolic link; other
    // systems ignore this type.
    symlinkSync(join(ROOT, 'node_modules'), join(project, 'node_modules'), 'junction');
    writeFileSync(join(project, 'push.json'), '{"project_info":{}}');
    generate();
  }, 180_000);
  afterAll(() => rmSync(project, { recursive: true, force: true }));

  test('Android sends a payment once, from before React Native loads', () => {
    const sources = join(project, 'android/app/src/main/java/ir/tavoro');
    // The pattern checks the order too: `install` must come before `loadReactNative`.
    expect(read(sources, 'app/MainApplication.kt')).toMatch(/SendOnce\.install\(this\)[^]*loadReactNative\(this\)/);
    expect(read(sources, 'net/SendOnce.kt')).toContain('object SendOnce');
  });

  test('Android shows no balances among the recent apps', () => {
    const sources = join(project, 'android/app/src/main/java/ir/tavoro');
    expect(read(sources, 'app/MainApplication.kt')).toContain('ir.tavoro.privacy.PrivateRecents.install(this)');
    expect(read(sources, 'privacy/PrivateRecents.kt')).toContain('object PrivateRecents');
  });

  test('Android can get a push token', () => {
    // `GOOGLE_SERVICES_FILE` names `push.json`, and its text must arrive unchanged.
    expect(read(project, 'android/app/google-services.json')).toBe(read(project, 'push.json'));
    expect(read(project, 'android/app/build.gradle')).toContain('com.google.gms.google-services');
  });

  // Expo can't generate the iOS project on Windows.
  const testIos = process.platform === 'win32' ? test.skip : test;

  testIos('an iPhone gets its window from a scene, without which iOS 27 stops the app at launch', () => {
    expect(read(project, 'ios/Tavoro/Info.plist')).toMatch(
      /<key>UISceneDelegateClassName<\/key>\s*<string>EXExpoAppSceneDelegate<\/string>/,
    );
    expect(read(project, 'ios/Tavoro/AppDelegate.swift')).not.toContain('UIWindow(');
  });

  testIos('iOS compiles the modules itself as long as we mend one: it would take that one ready-made', () => {
    const areMended = readdirSync(join(ROOT, 'patches')).some((name) => name.startsWith('expo-'));
    const { EXPO_USE_PRECOMPILED_MODULES } = JSON.parse(read(project, 'ios/Podfile.properties.json'));
    // Checked both ways: with a patch for an Expo package the setting must be the text "false",
    // and without one it must be something else or missing.
    expect(EXPO_USE_PRECOMPILED_MODULES === 'false').toBe(areMended);
  });
});
