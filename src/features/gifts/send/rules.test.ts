/*
 * Tests the rules of the sending steps without rendering a screen: who may receive a gift, which
 * amounts pass, and which designs a chip lists. Expected messages are complete, label included, so
 * a change of wording fails here too.
 */
import { designsOf } from './designs';
import { boundsOf, sendGiftAmountValidator, sendGiftPhoneNumberValidator } from './validators';

// The last message begins with a space because its rule has an empty label, and label and message
// are joined by a space.
test.each([
  ['09121234567', ''],
  ['0912123456', 'شماره موبایل گیرنده وارد شده نباید کمتر از ۱۱ رقم باشد.'],
  ['02112345678', 'شماره موبایل گیرنده صحیح نیست.'],
  ['091212345678', 'شماره موبایل گیرنده صحیح نیست.'],
  ['09120000001', ' شما نمی‌توانید به خودتان هدیه بدهید.'],
])('judges the receiver %s', (phoneNumber, message) => {
  const checked = sendGiftPhoneNumberValidator.validate({ phoneNumber, myPhoneNumber: '+989120000001' });
  expect(checked.phoneNumber.message).toBe(message);
});

// The rows with 0 and undefined use the default minimum: 1,000,000 passes and 999,999 doesn't.
test.each([
  ['2000000', 2_000_000, true],
  ['1999999', 2_000_000, false],
  [1_000_000, 0, true],
  [999_999, undefined, false],
  ['0', undefined, false],
  ['۵', undefined, false],
])('judges the amount %j at a minimum of %s', (amount, minimumAmount, isValid) => {
  const minAmount = boundsOf({ minimumAmount }).min;
  expect(sendGiftAmountValidator.validate({ amount, minAmount }).isValid).toBe(isValid);
});

// The category "closed" isn't enabled, yet undefined lists it: the flag counts only when all
// categories are wanted.
test.each([
  [undefined, ['closed']],
  ['love', ['love', 'love']],
  [null, ['love', 'love', 'baby']],
  ['all', ['love', 'love', 'baby']],
])('lists the designs under the chip %s', (chosen, categories) => {
  const offered = [
    { name: 'closed', title: '', templates: [{ id: 1 }] },
    { name: 'love', title: '', enabled: true, templates: [{ id: 1 }, { id: 2 }] },
    { name: 'baby', title: '', enabled: true, templates: [{ id: 1 }] },
    { name: 'all', title: '', enabled: true },
  ];
  expect(designsOf(offered, chosen).map(({ subType }) => subType)).toEqual(categories);
});
