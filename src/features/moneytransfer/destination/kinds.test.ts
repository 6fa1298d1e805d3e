import type { DestinationGroup } from '@/core/types/contact';
import { setTagValues, sortBasedOnTag, TAG_VALUES } from './kinds';

test.each([
  ['CARD', 'CARD'],
  ['DEPOSIT', 'DEPOSIT'],
  ['IBAN', 'ALL'],
] as const)('asked for %s, the chip %s alone is checked', (wanted, expected) => {
  const { kind, rows } = setTagValues(wanted, TAG_VALUES);
  expect([kind, ...rows.filter(({ checked }) => checked).map(({ value }) => value)]).toEqual([expected, expected]);
});

test('a kind cuts each group to its contacts and drops the groups that have none', () => {
  const card = { number: '6037991234567893', contactType: 'CARD' };
  const deposit = { number: '0100000000001', contactType: 'DEPOSIT' };
  const groups = [
    { owner: 'سارا', data: [card, deposit] },
    { owner: 'رضا', data: [deposit] },
  ] as DestinationGroup[];

  expect(sortBasedOnTag(groups, 'CARD')).toEqual([{ owner: 'سارا', data: [card] }]);
  expect(sortBasedOnTag(groups, 'ALL')).toEqual(groups);
});
