const PERSIAN_ZERO = 0x06f0;
const ARABIC_ZERO = 0x0660;

/** Replaces Persian and Arabic digits by Latin ones. Anything but a string is returned unchanged. */
export function persianNumberToEnglish(text: string): string;
export function persianNumberToEnglish<Value>(value: Value): Value;
export function persianNumberToEnglish(value: unknown) {
  if (typeof value !== 'string') return value;
  return value.replace(/[۰-۹٠-٩]/g, (digit) => {
    const code = digit.charCodeAt(0);
    return String(code - (code >= PERSIAN_ZERO ? PERSIAN_ZERO : ARABIC_ZERO));
  });
}

/** Persian and Latin digits look alike on the screen, so they match each other. */
export const isSameText = (one: string, other: string) => persianNumberToEnglish(one) === persianNumberToEnglish(other);

/** Whether a text contains the one that is searched for, with either kind of digits. */
export const holdsText = (text: string | null | undefined, wanted: string) =>
  persianNumberToEnglish(text ?? '').includes(persianNumberToEnglish(wanted));

/** Latin digits and nothing else. */
export const checkNumberOnly = (text: string) => /^[0-9]+$/.test(text);

const GROUPS = /(^| )(\+?[0-9۰-۹*]{2,}(?:[ -]+[0-9۰-۹*]{2,})+)(?= |$)/g;

/** Without this, the groups of a phone or card number would change places in a line that runs from right to left. */
export const keepGroupsInOrder = (text: string | number) => String(text).replace(GROUPS, '$1\u2066$2\u2069');

export const hasNumber = (text: string) => /[0-9]/.test(persianNumberToEnglish(text));

/**
 * The writing direction of a text. Without letters it is a number, whose groups of digits would change places in "rtl".
 */
export const directionOf = (text: string) => (/\p{L}/u.test(text) ? 'rtl' : 'ltr');
