import { persianNumberToEnglish } from './digits';

// 98 without "+" or "00" is taken for the country code only if a whole number follows it.
const COUNTRY_CODE = /^(?:\+98|0098|98(?=9\d{9}))0?/;

/** Whether a text is a whole mobile number, in the form that `mobileNumberIn` gives it. */
export const isMobileNumber = (text: string) => /^09\d{9}$/.test(text);

const LENGTH = 11;

/**
 * The mobile number in a typed or pasted text. Give its field no `maxLength`, which would count separators too.
 * `before` is the field's current number. If that is complete, another digit is refused: it would push out the last.
 */
export const mobileNumberIn = (text: string, before = '') => {
  const number = persianNumberToEnglish(text)
    .replace(/[^\d+]/g, '')
    .replace(COUNTRY_CODE, '0')
    .replaceAll('+', '');
  return before.length === LENGTH && number.length === LENGTH + 1 ? before : number.slice(0, LENGTH);
};
