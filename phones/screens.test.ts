// The app stays mounted from one test to the next: a sign-in for each screen would take too long.
import '@testing-library/react-native/dont-cleanup-after-each';
import * as Sentry from '@sentry/react-native';
import { Platform } from 'react-native';
import { ROUTE_NAMES, type RouteName } from '@/core/navigation/routeNames';
import type { Example, Examples } from '@/core/navigation/screenExamples';
import { ContentApi } from '@/core/net/ContentApi';
import { session } from '@/core/session';
import { toasts } from '@/core/toast';
import { startCrashReports } from '@/shell/crashReports';
import { screens as allScreens } from '@/shell/navigator/routes';
import { isOnTabs, start, stop, visit } from './app';
import { BAD_DAYS, inspectAtRest, isAboutKeys } from './badDay';
import { openBank, type Bank } from './bank';
import { faultsOf, report } from './faults';
import { isWholeApp, modules } from './files';
import { outcomeOf } from './settle';
import { network } from './standins/network';

/**
 * Runs the whole mounted app against a practice bank and expects an empty list of faults for every
 * example and tab. The tests share one app, one bank and two pieces of state, so their order
 * matters. Starting the app comes first. The screen tests then visit each example and record in
 * `asking` which screens send requests. The tests at the end replay those screens, and the tabs,
 * with spoiled answers.
 */
const features = modules<{ screens?: object; tabs?: object }>(/^src\/features\/\w+\/routes\.ts$/);

const examples = modules<{ examples: Examples }>(/^src\/(shell|features\/\w+)\/examples\.ts$/).flatMap(({ exports }) =>
  (Object.entries(exports.examples) as [RouteName, Example<RouteName>[]][]).flatMap(([name, ofScreen]) =>
    ofScreen.map((example, index) => ({ name, number: index + 1, example })),
  ),
);

const innerTabs: string[] = Object.values(ROUTE_NAMES.depositAndCardTabs);
const tabs = isWholeApp
  ? [...Object.values(ROUTE_NAMES.tabs), ...innerTabs]
  : features.flatMap(({ exports }) => Object.keys(exports.tabs ?? {}));

let bank: Bank;
/**
 * Set by the bad-day tests and never reset, so tests that rely on error messages being reported
 * must come before them.
 */
let isBadDay = false;

/** The screens that ask the bank for something when they open, each with its first example that does. */
const asking = new Map<RouteName, object | undefined>();

beforeAll(async () => {
  bank = await openBank();
  network.connect(bank.url);
  startCrashReports();
  // An error message means that an example is wrong. With an id that the bank doesn't know, for instance, a screen
  // would never show its contents.
  const { show } = toasts;
  // `show` was taken before the spy replaced it, so the mock can call the real method without
  // calling itself. On a bad day messages are neither reported nor shown, since failures are
  // expected then.
  jest.spyOn(toasts, 'show').mockImplementation((toast) => {
    if (isBadDay) return;
    if (toast.type === 'error') report(`The customer was told of a failure: ${toast.text1}: ${toast.text2}`);
    show(toast);
  });
});

afterAll(async () => {
  await bank.close();
  await stop();
});

const faultsOn = (name: RouteName, example: Example<RouteName>) =>
  faultsOf(async () => {
    // A fault in an earlier test may have left the app elsewhere; starting again keeps one failure
    // from spreading to the next screens.
    if (!isOnTabs()) await start(bank);
    const params = typeof example === 'function' ? await outcomeOf(example()) : example;
    // Counted after the example's own requests, so that only those of the visit mark a screen as
    // asking.
    const before = network.sentCount();
    await visit(name, params, () => {
      // `has` is needed because the stored params may be undefined. The container of the tabs is
      // left out: the bad-day tests go through the tabs one by one.
      if (name !== ROUTE_NAMES.tabScreens && network.sentCount() > before && !asking.has(name))
        asking.set(name, params);
    });
  });

/**
 * An inner tab needs two levels of params, one for the outer tab that holds it and one for itself.
 */
const paramsOfTab = (tab: string) =>
  innerTabs.includes(tab) ? { screen: ROUTE_NAMES.tabs.cardAndDeposit, params: { screen: tab } } : { screen: tab };

test('every screen has an example', () => {
  const screens = isWholeApp ? [allScreens] : features.map(({ exports }) => exports.screens ?? {});
  const without = screens.flatMap(Object.keys).filter((screen) => !examples.some(({ name }) => name === screen));
  expect(without.map((screen) => `"${screen}" is missing in its feature's examples.ts`)).toEqual([]);
});

test('a customer gets from the introduction through the code and the password to Home', async () => {
  expect(await faultsOf(() => start(bank))).toEqual([]);
  expect(Sentry.init).toHaveBeenCalledTimes(1);
});

for (const { name, number, example } of examples) {
  test(`the screen ${name}, example ${number}`, async () => {
    expect(await faultsOn(name, example)).toEqual([]);
  });
}

// The tabs come after the screens: once mounted they stay mounted, and would be checked again with each screen.
for (const tab of tabs) {
  test(`the tab ${tab}`, async () => {
    expect(await faultsOn(ROUTE_NAMES.tabScreens, paramsOfTab(tab))).toEqual([]);
  });
}

test('an example that the bank refuses is a fault, also when it had to be asked for', async () => {
  const example = async () => ({ title: `not ${(await ContentApi.getStaticPages('rules')).status}` });
  expect(await faultsOn(ROUTE_NAMES.staticPage, example)).toEqual([expect.stringContaining('صفحه پیدا نشد')]);
});

// A platform without bad days gets no tests here.
for (const [day, spoil] of Object.entries(BAD_DAYS[Platform.OS] ?? {})) {
  test(`no screen or tab crashes, shows "null" or waits for ever when ${day}`, async () => {
    isBadDay = true;
    const faults: string[] = [];
    const check = async (place: string, work: () => Promise<void>) => {
      // Faults are collected with their place instead of failing at once, so one run lists them
      // all.
      for (const fault of await faultsOf(work)) if (!isAboutKeys(fault)) faults.push(`${place}: ${fault}`);
    };
    // The session is checked for each answer as it arrives, so answers stay correct until the
    // sign-in has opened it.
    const spoilAnswers = () => network.spoilWith((answer) => (session.isOpen() ? spoil(answer) : answer));

    // The previous day ends with spoiling still on.
    network.spoilWith(undefined);
    await check('the start', () => start(bank));
    // Empty if the screen tests were filtered out of the run; then only the start, the sign-in and
    // the tabs are checked.
    for (const [name, params] of asking) {
      await check(name, async () => {
        if (!isOnTabs()) await start(bank);
        spoilAnswers();
        await visit(name, params, () => {
          // Home loads again whenever it is shown, so it gets correct answers here. It is tested separately below.
          network.spoilWith(undefined);
          inspectAtRest();
        });
      });
    }

    // Unlike the first start, this one has spoiling on from the moment the session opens, and it
    // stays on for all the tabs.
    spoilAnswers();
    await check('the sign-in', () => start(bank));
    for (const tab of tabs) await check(tab, () => visit(ROUTE_NAMES.tabScreens, paramsOfTab(tab), inspectAtRest));
    expect(faults).toEqual([]);
  });
}
