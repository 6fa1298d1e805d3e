/*
 * Checks which rows `checkSettingItems` keeps and when the update row can be pressed. Each case
 * starts from circumstances that show every row and changes one of them.
 */
import { PERMISSION_KEYS } from '@/core/constants/permissions';
import { checkSettingItems, type Circumstances } from './categories';

const everything: Circumstances = { permissions: Object.values(PERMISSION_KEYS), hasCif: true, hasBiometry: true };
const rows = (change: Partial<Circumstances>) =>
  checkSettingItems({ ...everything, ...change }).flatMap(({ data }) => data);

test('without permissions only the free rows stay, and no empty section', () => {
  const sections = checkSettingItems({ ...everything, permissions: [] });
  expect(sections.map(({ data }) => data.map(({ id }) => id))).toEqual([
    ['list_of_my_devices'],
    ['change_font_size', 'phoneNumber'],
    ['aboutUs'],
  ]);
});

test.each([
  [{ hasBiometry: false }, 'biometric'],
  [{ hasCif: false }, 'phoneNumber'],
])('%j hides %s alone', (change, hidden) => {
  // Comparing with the full list proves both that the row is gone and that no other row went with
  // it.
  const shown = rows(change).map(({ id }) => id);
  expect(rows({}).flatMap(({ id }) => (shown.includes(id) ? [] : [id]))).toEqual([hidden]);
});

test.each([
  ['no entry', undefined, true],
  ['an older version', { latestVersion: '1.0.0', minimumVersion: '1.0.0', url: 'https://bank.test' }, true],
  ['a newer version', { latestVersion: '99.0.0', minimumVersion: '1.0.0', url: 'https://bank.test' }, false],
])('the update row with %s', (_what, update, disabled) => {
  // The entry is given twice, so it doesn't matter which of the two is picked. The expected
  // address is that of the entry, which `withUpdate` uses only if `UPDATE_URL` is empty.
  const row = rows({ updateVersion: update && [update, update] }).find(({ id }) => id === 'updateVersion');
  expect(row).toMatchObject({ disabled, screen: { params: { uri: update?.url } } });
});
