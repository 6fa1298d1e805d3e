/*
 * Checks the rules of a move without sending anything: which limit applies, when the form counts
 * as filled, what a withdrawal's body contains, and which receiver ids are refused.
 */
import type { Deposit } from '@/core/types/deposit';
import { WALLET_ACTION_TITLES } from '../actionTitles';
import type { MoveKind } from '../kinds';
import { isFilled, isWalletId, limitsOf, orderOf, rialTransferValidators } from './rules';

// Jest lifts this above the imports, so the rules load with an empty HTTP module.
jest.mock('@/core/net/HttpService', () => ({}));

const walletID = '16200000012345';
const selectedDeposit = { accountNumber: '0200123456707' } as Deposit;

it.each<[string, MoveKind, number | undefined]>([
  ['CUSTOMER', 'deposit', 1],
  ['CUSTOMER', 'withdraw', 2],
  ['DEFAULT', 'transfer', 3],
  ['BUSINESS', 'withdraw', 4],
  ['BUSINESS', 'transfer', undefined],
])('bounds a %s wallet’s %s by its own limit', (walletType, kind, max) => {
  // Four different maxima, so reading the wrong limit gives a wrong number.
  const limits = {
    chargeLimitAmount: { max: 1 },
    dechargeLimitAmount: { max: 2 },
    transferLimitAmount: { max: 3 },
    businessDechargeLimitAmount: { max: 4 },
  };
  expect(limitsOf(kind, { walletID, walletType }, limits)?.max).toBe(max);
});

it.each([
  ['CUSTOMER', false],
  ['BUSINESS', true],
  ['DEFAULT', true],
])('lets a %s wallet withdraw without a chosen deposit: %s', (walletType, may) => {
  const { withdraw } = WALLET_ACTION_TITLES({ walletID, walletType });
  expect(isFilled(withdraw, { amount: '10000', receiverID: '' })).toBe(may);
  expect(isFilled(withdraw, { amount: '10000', receiverID: '', selectedDeposit })).toBe(true);
  expect(isFilled(withdraw, { amount: '0', receiverID: '', selectedDeposit })).toBe(false);
});

it('names no deposit in a merchant’s withdrawal', () => {
  const { order, event } = orderOf(
    'withdraw',
    { walletID, walletType: 'BUSINESS', accountNumber: '1' },
    { amount: '10000', receiverID: '' },
  );
  // The JSON round trip drops undefined fields, as sending would. The wallet's own accountNumber
  // '1' must not appear.
  expect(JSON.parse(JSON.stringify(order.call.body))).toEqual({ amount: '10000', walletID });
  expect(event).toBe('sale_rial_business');
});

it.each([
  ['162000000123a', 'نباید کمتر از ۱۴ کاراکتر باشد.'],
  ['162000000123a5', 'نباید غیر از مقادیر عددی باشد.'],
])('refuses the receiver "%s"', (id, text) => {
  // The first id has 13 characters and also a letter, so it breaks two rules; the length message
  // is expected because that rule comes first.
  expect(rialTransferValidators.validate({ wallet_id: id, amount: '1' }).wallet_id.message).toBe(
    `شناسه کیف پول مقصد ${text}`,
  );
});

it('takes only a code of exactly 14 digits for a wallet’s', () => {
  // One valid id, then 13 digits, 15 digits, a trailing line break and a letter in the last place.
  const codes = [walletID, walletID.slice(1), `${walletID}0`, `${walletID}\n`, '1620000001234x'];
  expect(codes.filter(isWalletId)).toEqual([walletID]);
});
