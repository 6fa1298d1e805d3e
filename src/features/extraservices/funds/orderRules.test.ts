import { checkValidationIssue, checkValidationRevoke } from './orderRules';

const TOO_LOW = 'مبلغ وارد شده باید بزرگتر از قیمت صدور باشد. ';

test.each([
  ['1010000', 1_000_000, ''],
  ['1009999', 1_000_000, TOO_LOW],
  ['900000', 1_000_000, TOO_LOW],
  ['10000', undefined, ''],
  ['9999', undefined, TOO_LOW],
  ['', 1_000_000, 'مبلغ الزامی است.'],
])('buying for "%s" at a price of %s: "%s"', (amount, purchaseNav, message) => {
  expect(checkValidationIssue({ amount, purchaseNav, source: '0100000001005' }).amount.message).toBe(message);
});

test.each([
  ['12', ''],
  ['2', ''],
  ['13', 'تعداد گواهی ابطالی بیشتر از تعداد سهم خریداری شده است.'],
  ['', 'تعداد گواهی ابطالی الزامی است.'],
])('redeeming "%s" of 12 units: "%s"', (fundUnit, message) => {
  expect(checkValidationRevoke({ fundUnit, issuedFundUnit: 12 }).fundUnit.message).toBe(message);
});
