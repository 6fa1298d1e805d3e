import { issueCardValidators, issueGiftCardValidators } from './validators';

it.each([
  ['', 'کد پستی الزامی است.'],
  ['123456789', 'کد پستی باید 10 کاراکتر باشد.'],
  ['1234567890', ''],
])('judges the postal code %j with %j', (postalCode, message) => {
  const result = issueCardValidators.validate({ deposit: '0200022222227', address: {}, postalCode });
  expect(result.postalCode.message).toBe(message);
  expect(result.isValid).toBe(message === '');
});

it.each([
  ['برای ۲۰ سالگی‌ات، مینا!', true],
  ['٢٠', true],
  ['\u{1F650}', true],
  ['مینا a', false],
  ['20 سال', false],
  ['مینا \u2764', false],
  ['مینا \u{1F382}', false],
  ['\u{1FAFF}', false],
])('whether %j can be printed on a gift card: %s', (giftCardText, isValid) => {
  expect(issueGiftCardValidators.validate({ giftCardText }).isValid).toBe(isValid);
});
