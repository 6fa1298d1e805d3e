import { persianNumberToEnglish } from './digits';

// 98 without "+" or "00" is taken for the country code only if exactly a whole number follows it.
const COUNTRY_CODE = /^(?:\+98|0098|98(?=9\d{9}$))0?/;

/** Whether a text is a whole mobile number, in the form that `mobileNumberIn` gives it. */
export const isMobileNumber = (text: string) => /^09\d{9}$/.test(text);

/** The mobile number in a text, such as that of a contact. A field for one takes the props `MOBILE_INPUT`. */
export const mobileNumberIn = (text: string) =>
  persianNumberToEnglish(text)
    .replace(/[^\d+]/g, '')
    .replace(COUNTRY_CODE, '0')
    .replaceAll('+', '');
