/*
 * Checks the rules for opening a deposit as tables of products: which fields are shown, which
 * messages an empty form gives, and how products are described, filtered and converted. The
 * products are built through `depositDataOf`, so its defaults take part in these checks.
 */
import type { Deposit } from '@/core/types/deposit';
import type { DepositProduct } from '../types';
import { dayOfMonth } from './days';
import { DEFAULT_RULES } from './defaultRules';
import { depositDataOf, describeProduct, filterDeposits } from './products';
import { fieldsOf, sourceTexts, validateTerms } from './rules';

const product = (accountType: string, initialAmount: number, wage: number) =>
  depositDataOf({ id: 1, accountType, initialAmount, wage });
const deposit = { accountNumber: '0200022222227' } as Deposit;
/**
 * Turns the flags of `fieldsOf` into the names of those that are on, in the order of the object.
 */
const namesOf = (flags: object) => Object.entries(flags).flatMap(([name, isOn]) => (isOn ? [name] : []));

/**
 * Each line is a rule's label followed by its message, as the validator is expected to join them.
 */
const PAYER = 'شماره سپرده کارمزد الزامی است.';
const RECEIVER = 'شماره سپرده الزامی است.';
const DAY = 'انتخاب روز الزامی است.';

// For a short-term product from 100 without a fee, the minimum alone demands a paying deposit, and
// no deposit for the profit is asked for. The unknown type shows fields but has no validator, so
// its empty form is valid.
it.each([
  ['BOLAND_MODAT', 100, 5, ['source', 'amount', 'profitDeposit', 'profitDay'], [PAYER, RECEIVER, DAY]],
  ['BOLAND_MODAT', 0, 0, ['profitDeposit', 'profitDay'], [RECEIVER, DAY]],
  ['KOOTAH_MODDAT', 100, 0, ['source', 'amount', 'profitDay'], [PAYER, DAY]],
  ['GHARZOLHASANEH', 0, 5, ['source'], [PAYER]],
  ['GHARZOLHASANEH', 0, 0, [], []],
  ['NEW_KIND', 0, 5, ['source', 'profitDeposit', 'profitDay'], []],
])('%s from %i with a fee of %i shows %j, and an empty form misses what it needs', (type, least, fee, shown, lines) => {
  const offered = product(type, least, fee);
  expect(namesOf(fieldsOf(offered))).toEqual(shown);

  const { isValid, ...fields } = validateTerms(offered, { initialAmountField: least });
  // `message || []` makes `flatMap` drop the fields that have no error.
  expect(Object.values(fields).flatMap(({ message }) => message || [])).toEqual(lines);
  expect(isValid).toBe(lines.length === 0);

  const filled = { depositOfType: deposit, depositFeeOfType: deposit, dayOfMonth: dayOfMonth[0] };
  expect(validateTerms(offered, { ...filled, initialAmountField: least }).isValid).toBe(true);
});

// The purpose follows the minimum, the sentence about the fee follows the fee. With 100 and
// 250,000 the label names the initial amount while the description still tells the fee.
it.each([
  [100, 250_000, 'مبلغ اولیه', true],
  [0, 250_000, 'مبلغ کارمزد', true],
  [100, 0, 'مبلغ اولیه', false],
])('the paying deposit for %i and a fee of %i is asked for the %s', (least, fee, purpose, namesFee) => {
  const { label, description } = sourceTexts(product('BOLAND_MODAT', least, fee));
  expect(label).toBe(`انتخاب سپرده (بابت ${purpose})`);
  expect(description.includes('250٬000 ریال کارمزد')).toBe(namesFee);
});

// Index 19 is the last simple ordinal, and index 20 the first composed one, so the ids must run on
// across the seam.
it('sends the day that it names', () => {
  expect([dayOfMonth[19], dayOfMonth[20], dayOfMonth.at(-1)]).toEqual([
    { id: 20, title: 'بیستم هرماه' },
    { id: 21, title: 'بیست و یکم هرماه' },
    { id: 29, title: 'بیست و نهم هرماه' },
  ]);
});

// The text "0" is truthy, so it has to become a number before the rate is tested.
it.each([
  [12, 'روزانه (نرخ سود 12 درصد)'],
  ['0', 'روزانه (بدون سود)'],
  [undefined, 'روزانه (بدون سود)'],
])('describes a rate of %p', (interestRate, text) => {
  expect(describeProduct({ id: 1, description: 'روزانه', interestRate })).toBe(text);
});

it('narrows the products to the wanted sub-types, in the bank’s order', () => {
  const products: DepositProduct[] = ['a', 'b', 'c'].map((subAccountType, id) => ({ id, subAccountType }));
  // The ids are the indexes, so a is 0 and c is 2. Asking for c before a still gives 0, 2.
  expect(filterDeposits(products, ['c', 'a']).map(({ id }) => id)).toEqual([0, 2]);
  expect(filterDeposits(products, [])).toHaveLength(3);
});

it('falls back on the default rules, but never on a fee of zero', () => {
  expect(depositDataOf({ id: 1, roles: '' })).toMatchObject({ rules: DEFAULT_RULES, wage: undefined });
  expect(depositDataOf({ id: 1, roles: 'قوانین' }).rules).toBe('قوانین');
});
