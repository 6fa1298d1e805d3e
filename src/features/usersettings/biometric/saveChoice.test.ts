/*
 * Starts two saves of the biometric choice at once, answers them by hand in reverse, and checks
 * that both resolve with the value that was asked for last.
 */
import { PreferenceApi } from '@/core/net/PreferenceApi';
import { testStore } from '@/core/statestore/testStore';
import { saveChoice } from './saveChoice';

jest.mock('@/core/net/PreferenceApi', () => ({ PreferenceApi: { updatePreference: jest.fn() } }));

test('of two choices the newest counts, in whichever order the answers come', async () => {
  const answers: (() => void)[] = [];
  jest
    .mocked(PreferenceApi.updatePreference)
    .mockImplementation(
      (_, { value }) =>
        new Promise((resolve) => answers.push(() => resolve({ status: 200, headers: {}, data: { value } }))),
    );
  const store = testStore({});
  const saves = (['true', 'false'] as const).map((value) =>
    store.dispatch(saveChoice({ value, forceIgnoreOtp: false })),
  );
  // The answer to 'false' arrives first and that to 'true' last, so a store that simply took the
  // latest answer would end up with 'true'.
  for (const answer of answers.reverse()) answer();
  expect(await Promise.all(saves)).toEqual(['false', 'false']);
});
