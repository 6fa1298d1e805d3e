import type { Contact } from '@/core/types/contact';
import { toTransferSource } from '../account';
import type { FinalCheckParams } from '../types';
import { accountOrder, canBeAutomatic, isCardToCard, isReasonRequired, withReason, type Remarks } from './rules';

jest.mock('@/core/net/HttpService', () => ({}));

const remarks: Remarks = { reason: null, description: '', saveContact: true };
const transfer = (contactType: string, pureType?: string, amount: string | number = '900000'): FinalCheckParams => ({
  amount,
  source: toTransferSource({ accountNumber: '0200123456701' }),
  destination: { contactType, number: '42' } as Contact,
  pureType,
});

it.each([
  ['IBAN', 'paya', 900_000, true],
  ['IBAN', 'paya', 900_001, false],
  ['IBAN', 'SATNA', 1_000_000, false],
  ['PAYA', 'PAYA', null, true],
  ['IBAN', 'paya', undefined, false],
  ['IBAN', 'POL', undefined, true],
  ['DEPOSIT', 'normal', null, false],
])('to %s by %s with the threshold %s needs a reason for 900,000: %s', (kind, type, threshold, isRequired) => {
  expect(isReasonRequired(transfer(kind, type), threshold)).toBe(isRequired);
});

it.each([
  ['IBAN', 'PAYA', '/transfer/paya'],
  ['SATNA', 'satna', '/transfer/satna'],
  ['IBAN', 'Pol', '/transfer/pol'],
  ['DEPOSIT', 'normal', '/transfer/normal'],
  ['DEPOSITTOCARD', 'DEPOSITTOCARD', '/transfer/normal'],
  ['IBAN', 'normal', undefined],
  ['IBAN', undefined, undefined],
])('sends to %s by %s through %s', (kind, type, path) => {
  expect(accountOrder(transfer(kind, type), remarks, '')?.call.path).toBe(path);
});

it('asks for no card when a deposit pays into one', () => {
  const params = transfer('CARD', 'DEPOSITTOCARD');
  expect([isCardToCard(params), canBeAutomatic(params)]).toEqual([false, false]);
  expect(accountOrder(params, remarks, '')?.call).toMatchObject({
    path: '/transfer/normal',
    body: { fromAccount: '0200123456701', toAccount: '42', payId: null, reasonDescription: null },
  });
});

it.each([
  [' ', 'اجاره'],
  ['حقوق ', 'اجاره'],
  ['حقوق آذر', 'حقوق آذر'],
])('turns the description "%s" into "%s" when a reason is chosen', (description, expected) => {
  const rent = { id: 2, title: 'اجاره' };
  expect(withReason({ ...remarks, description }, rent, [{ id: 1, title: 'حقوق' }, rent]).description).toBe(expected);
});
