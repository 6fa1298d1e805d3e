import { persianNumberToEnglish } from './digits';

// A bare 98 is the country's code only once a whole number follows it.
const COUNTRY_CODE = /^(?:\+98|0098|98(?=9\d{9}))0?/;

/** Whether a text is a whole mobile number, in the form that `mobileNumberIn` gives it. */
export const isMobileNumber = (text: string) => /^09\d{9}$/.test(text);

const LENGTH = 11;

/**
 * A mobile number as typed or pasted. Give its field no `maxLength`: that would count the separators too. With the
 * field's number `before`, a digit typed into a whole one is refused: it would push out the last and make it another's.
 */
export const mobileNumberIn = (text: string, before = '') => {
  const number = persianNumberToEnglish(text)
    .replace(/[^\d+]/g, '')
    .replace(COUNTRY_CODE, '0')
    .replaceAll('+', '');
  return before.length === LENGTH && number.length === LENGTH + 1 ? before : number.slice(0, LENGTH);
};
