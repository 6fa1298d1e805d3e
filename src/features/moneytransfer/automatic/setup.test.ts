import type { Contact } from '@/core/types/contact';
import { detailsOf, rowOf } from './runs';
import { orderForContact, orderForDestination, valuesOf, type SetupValues } from './setup';
import { transferValidator } from './validators';

jest.mock('@/core/net/HttpService', () => ({ HttpService: {} }));

const filled: SetupValues = {
  deposit: '0101234567001',
  startDate: '1405/01/10',
  expiredDate: '1405/02/10',
  money: '2500000',
  reasonDescription: { id: 3, title: 'اجاره' },
  type: 'paya',
  payId: '',
  periodValue: { value: 'MONTH', period: 1 },
};
const [START, END] = ['1774828800000', '1777507200000'];

beforeEach(() => jest.useFakeTimers({ now: Date.UTC(2026, 2, 25, 12) })); // 1405/1/5
afterEach(() => jest.useRealTimers());

const faultsOf = (changed: Partial<SetupValues>) =>
  Object.values(transferValidator.validate({ ...filled, ...changed })).flatMap((field) =>
    typeof field === 'object' && field.isInvalid ? [field.message] : [],
  );

it.each<[Partial<SetupValues>, string[]]>([
  [{}, []],
  [{ expiredDate: '' }, ['تاریخ پایان پرداخت الزامی است.']],
  [{ expiredDate: '1405/1/10' }, ['تاریخ پایان پرداخت باید بزرگتر از تاریخ شروع پرداخت باشد.']],
  [{ startDate: '1405/9/30', expiredDate: '1405/10/01' }, []],
  [{ expiredDate: '1407/12/29' }, []],
  [{ expiredDate: '1408/01/01' }, ['تاریخ پایان پرداخت حداکثر تا تاریخ 1407/1/5 قابل انتخاب است.']],
  [{ reasonDescription: null }, ['موضوع پرداخت (بابت) الزامی است.']],
  [{ reasonDescription: null, type: 'normal' }, []],
  [{ money: '', type: '' }, ['مبلغ(ریال) الزامی است.', 'نوع انتقال‌وجه الزامی است.']],
  [{ money: '0' }, ['مبلغ(ریال) الزامی است.']],
])('the form with %j says %j', (changed, faults) => expect(faultsOf(changed)).toEqual(faults));

describe('the order', () => {
  const destination = { number: 'IR12', fullName: 'محمود جعفری', contactType: 'IBAN' } as Contact;
  const terms = {
    amount: '2500000',
    sourceAccountNumber: filled.deposit,
    type: 'PAYA',
    nextTransfer: START,
    expirationDate: END,
    periodicity: 'MONTH',
    periodAmount: 1,
    reasonDescription: 3,
  };
  const named = { ...terms, destination: 'IR12', title: 'محمود جعفری' };

  it.each([
    ['REMITTANCES_FOR_FUTURE', { ...named, oneTime: false }],
    ['SCHEDULE_TRANSFER', { ...named, oneTime: true, nextTransfer: END }],
  ] as const)('of kind %s', (type, body) => expect(orderForDestination(filled, { type, destination })).toEqual(body));

  it('for a saved destination keeps a typed payment id', () => {
    expect(orderForContact(filled, 7)).toEqual({ ...terms, contactId: 7 });
    expect(orderForContact({ ...filled, payId: '42' }, 7)).toEqual({ ...terms, contactId: 7, payId: '42' });
  });
});

it('a run of an unknown kind, state and period is neither shown as paid nor left blank', () => {
  const run = { id: 1, amount: 1, transactionDate: 1, status: 'SUSPENDED', type: { code: 'NEW' } };
  expect(rowOf(run)).toMatchObject({ type: { desc: 'انتقال' }, iconLabel: 'نامشخص' });
  expect(detailsOf(run, { periodicity: 'MONTH', periodAmount: 3 })).toContainEqual({ name: 'دوره', value: 'هر 3 ماه' });
});

it('fills the form from a payment that the customer has already allowed', () => {
  const [day, lastDay] = [Date.UTC(2026, 2, 30), Date.UTC(2026, 3, 30)];
  const paymentAuthorization = { accountNumber: '0101234567001', maxAmount: 5_000_000, expired: lastDay };
  const allowed = { paymentAuthorization, nextPayment: day, periodicity: 'DAY', periodAmount: 7 };
  expect(valuesOf(allowed)).toMatchObject({
    deposit: '0101234567001',
    startDate: '1405/1/10',
    expiredDate: '1405/2/10',
    money: '5000000',
    periodValue: { value: 'DAY', period: 7 },
  });
});
