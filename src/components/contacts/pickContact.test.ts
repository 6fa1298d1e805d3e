/*
 * Checks pickContact against mocked platform modules, so no real picker or dialog opens. The table
 * test records the visible steps of the permission flow in order and compares the whole list, so
 * an extra, missing or swapped step fails. The other test starts with the right already granted
 * and looks only at how the numbers are cleaned.
 */
import { contactPicker } from '@/platform/contactpicker';
import { dialog } from '@/platform/dialog';
import { rights } from '@/platform/rights';
import type { Right } from '@/platform/rights/types';
import { pickContact } from './pickContact';

// Jest hoists these mocks above the imports. With true here, the permission flow would be skipped
// and the table would test nothing.
jest.mock('@/core/constants/device', () => ({ IS_IOS: false }));
jest.mock('@/platform/contactpicker', () => ({ contactPicker: { pick: jest.fn() } }));
jest.mock('@/platform/dialog', () => ({ dialog: { ask: jest.fn() } }));
jest.mock('@/platform/rights', () => ({ rights: { status: jest.fn(), request: jest.fn(), openSettings: jest.fn() } }));

const OPEN: Right = { status: 'undetermined', canAskAgain: true };
const GRANTED: Right = { status: 'granted', canAskAgain: true };
const REFUSED: Right = { status: 'denied', canAskAgain: true };
const FOR_GOOD: Right = { status: 'denied', canAskAgain: false };

it.each([
  ['opens the picker once the right is given', OPEN, GRANTED, ['picker']],
  ['ends quietly after a refusal', OPEN, REFUSED, []],
  ['says why before it asks again', REFUSED, GRANTED, ['تایید', 'picker']],
  ['offers the settings after a refusal for good', FOR_GOOD, FOR_GOOD, ['تنظیمات', 'settings']],
])('on Android it %s', async (_, before, answer, steps) => {
  const seen: unknown[] = [];
  jest.mocked(rights.status).mockResolvedValue(before);
  jest.mocked(rights.request).mockResolvedValue(answer);
  jest.mocked(rights.openSettings).mockImplementation(async () => void seen.push('settings'));
  // push returns the new length, which is at least 1, so every dialog counts as accepted.
  jest.mocked(dialog.ask).mockImplementation(async ({ confirm }) => seen.push(confirm) > 0);
  jest.mocked(contactPicker.pick).mockImplementation(async () => void seen.push('picker'));
  await pickContact();
  expect(seen).toEqual(steps);
});

it('gives each number once, without dashes, spaces and direction marks', async () => {
  jest.mocked(rights.status).mockResolvedValue(GRANTED);
  // The first two both become 09123456789 and merge, the blank one becomes empty and is dropped,
  // and the plus sign stays.
  const numbers = ['0912-345 6789', '\u202a0912 345\u00a06789\u202c', ' ', '+98 935 111 2233'];
  jest.mocked(contactPicker.pick).mockResolvedValue({ name: 'سارا', numbers });
  expect(await pickContact()).toEqual({ name: 'سارا', numbers: ['09123456789', '+989351112233'] });
});
