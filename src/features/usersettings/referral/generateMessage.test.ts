/*
 * Checks the invitation text with an incomplete name and without a site address.
 */
import { generateMessage } from './generateMessage';

test('half a name is left out, and the links lead to the site', () => {
  // The first line is cut off. The next begins with a space because the name before it is empty.
  expect(generateMessage({ firstName: 'سارا' }, 'Ab1', 'https://bank.test').split('\n').slice(1)).toEqual([
    ' شما را به تاورو دعوت کرده‌است.',
    'کد معرف: Ab1 ',
    'دانلود تاورو: https://bank.test/download ',
    'نحوه ثبت کد معرف: https://bank.test/referral-code ',
  ]);
});

test('a build that names no site sends no broken links', () => {
  expect(generateMessage({ firstName: 'سارا', lastName: 'محمدی' }, 'Ab1', '')).not.toContain('/');
});
