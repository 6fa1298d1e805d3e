// The app stays mounted from one test to the next: a sign-in for each screen would take too long.
import '@testing-library/react-native/dont-cleanup-after-each';
import * as Sentry from '@sentry/react-native';
import { ROUTE_NAMES, type RouteName } from '@/core/navigation/routeNames';
import type { Example, Examples } from '@/core/navigation/screenExamples';
import { ContentApi } from '@/core/net/ContentApi';
import { toasts } from '@/core/toast';
import { startCrashReports } from '@/shell/crashReports';
import { screens as allScreens } from '@/shell/navigator/routes';
import { isOnTabs, start, stop, visit } from './app';
import { openBank, type Bank } from './bank';
import { faultsOf, report } from './faults';
import { isWholeApp, modules } from './files';
import { network } from './standins/network';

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

beforeAll(async () => {
  bank = await openBank();
  network.connect(bank.url);
  startCrashReports();
  // With an id that the bank doesn't know, a screen would show its excuse and never its contents.
  const { show } = toasts;
  jest.spyOn(toasts, 'show').mockImplementation((toast) => {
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
    if (!isOnTabs()) await start(bank);
    await visit(name, example);
  });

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

// After the screens: a tab stays mounted, and would be looked through again with each of them.
for (const tab of tabs) {
  const params = innerTabs.includes(tab)
    ? { screen: ROUTE_NAMES.tabs.cardAndDeposit, params: { screen: tab } }
    : { screen: tab };
  test(`the tab ${tab}`, async () => {
    expect(await faultsOn(ROUTE_NAMES.tabScreens, params)).toEqual([]);
  });
}

test('an example that the bank refuses is a fault, also when it had to be asked for', async () => {
  const example = async () => ({ title: `not ${(await ContentApi.getStaticPages('rules')).status}` });
  expect(await faultsOn(ROUTE_NAMES.staticPage, example)).toEqual([expect.stringContaining('صفحه پیدا نشد')]);
});
