import { persianNumberToEnglish } from './digits';

// A bare 98 is the country's code only once a whole number follows it.
const COUNTRY_CODE = /^(?:\+98|0098|98(?=9\d{9}))0?/;

/** Whether a text is a whole mobile number, in the form that `mobileNumberIn` gives it. */
export const isMobileNumber = (text: string) => /^09\d{9}$/.test(text);

/** A mobile number as typed or pasted. Give its field no `maxLength`: that would count the separators too. */
export const mobileNumberIn = (text: string) =>
  persianNumberToEnglish(text)
    .replace(/[^\d+]/g, '')
    .replace(COUNTRY_CODE, '0')
    .replaceAll('+', '')
    .slice(0, 11);
