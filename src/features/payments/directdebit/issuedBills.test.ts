import { onceEach, rowsOf, statusOf } from './issuedBills';

it.each(['PAID', 'UNKNOWN', 'SUSPENDED', 'ALREADY_PAID', 'DEBT_FREE', 'SOMETHING_NEW', null])(
  'offers no payment of a bill that is %s',
  (status) => expect(statusOf({ id: 1, status })?.actions).toBeUndefined(),
);

it.each([
  [{}, 'جمعه 1 فروردین 1404'],
  [{ paid: '2025-03-20' }, undefined],
  [{ canceled: '2025-03-20' }, undefined],
])('announces the automatic payment only while it is to come: %j', (dates, shown) => {
  const rows = rowsOf({ id: 1, due: '2025-03-21', ...dates });
  expect(rows.find(({ name }) => name === 'تاریخ پرداخت خودکار')?.value).toBe(shown);
});

it('shows a bill once that two pages hold', () => {
  expect(onceEach([{ id: 3 }, { id: 2 }, { id: 2 }, { id: 1 }])).toEqual([{ id: 3 }, { id: 2 }, { id: 1 }]);
});
