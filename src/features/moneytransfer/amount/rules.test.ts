import type { Contact } from '@/core/types/contact';
import { toTransferSource } from '../account';
import { generateTransferTypeObj, objectionTo, transferBy } from './rules';

const deposit = toTransferSource({ accountNumber: '0200123456701' });
const ownCard = toTransferSource({ accountNumber: '0200123456701', pan: '6815301012345678' });
const to = (contactType: Contact['contactType'], number: string): Contact => ({ contactType, number });

it.each([
  [10_000, undefined, undefined],
  [5_000_000, undefined, undefined],
  [9_999, undefined, 'حداقل مبلغ انتقال وجه 10٬000 ریال است.'],
  [5_000_001, undefined, 'بیشینه‌ی مبلغ این تراکنش 5٬000٬000 ریال است.'],
  [1_500_000, {}, 'مبلغ وارد شده باید مضربی از 1٬000٬000 ریال باشد.'],
  [2_000_000, {}, undefined],
  [7, { amountRatio: 10, warning: 'رند نیست' }, 'رند نیست'],
])('says of %i rials with the message %j: %s', (amount, message, objection) => {
  expect(objectionTo(amount, { min: 10_000, max: 5_000_000, message })).toBe(objection);
});

it.each([
  ['NORMAL', deposit, to('DEPOSIT', '0200220014501')],
  ['DEPOSITTOCARD', deposit, to('CARD', '6815301022001455')],
  ['CARD', ownCard, to('CARD', '6815301022001455')],
  [undefined, deposit, to('IBAN', '000170000000001130456700')],
])('takes %s as the way that needs no choosing', (id, source, destination) => {
  expect(generateTransferTypeObj(source, destination)?.id).toBe(id);
});

it("keeps nothing of the chosen ends where the way brings its own, least of all the contact's name", () => {
  const behindCard = { ...to('DEPOSIT', '0200220014501'), fullName: 'رضا کریمی' };
  const chosen = { source: ownCard, destination: { ...to('CARD', '6815301022001455'), title: 'مادر' } };
  const way = { id: 'normal', source: { accountNumber: '0200123456701' }, destination: behindCard };
  const { source, destination, payIdLength } = transferBy(way, '10000', chosen);
  expect({ source, destination, payIdLength }).toEqual({ source: deposit, destination: behindCard, payIdLength: 15 });
});
