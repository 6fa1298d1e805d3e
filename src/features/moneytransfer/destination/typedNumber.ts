import { MASK_TYPE } from '@/core/constants/inputs';
import { NUMBER_TYPE } from '@/core/constants/transfers';
import type { ValueOf } from '@/core/constants/valueOf';
import { findTypeOfNumber } from '@/core/util/accountNumbers';
import { persianNumberToEnglish } from '@/core/util/digits';
import { withoutIR } from '../account';

type Kind = ValueOf<typeof NUMBER_TYPE>;

const DIGITS = { card: 16, deposit: 13, shaba: 24 } as const;

/**
 * The start of an IBAN: "IR" before a digit, or only one of these letters if the customer has deleted the other.
 * Without a digit, the "ir" may be part of a name.
 */
const IBAN_PREFIX = /ir[\s-]*\d|^[ir]\d/i;

/** The text to search for: without hyphens, and a number also without "IR" and spaces. */
export function searchTextOf(text: string) {
  const typed = persianNumberToEnglish(text).replaceAll('-', '').trim();
  return /^(ir)?[\d\s]*$/i.test(typed) ? withoutIR(typed.replace(/\s/g, '')) : typed;
}

/** The type of number that an unfinished text is going to be. */
function findFormatOfNumberOnInputChange(text: string): Kind {
  if (IBAN_PREFIX.test(text)) return NUMBER_TYPE.SHABA;
  if (!/^\s*\d/.test(text)) return NUMBER_TYPE.UNKNOWN;
  const digits = text.replace(/\D/g, '');
  if (digits.length > DIGITS.card) return NUMBER_TYPE.SHABA;
  if (!digits.startsWith('0')) return NUMBER_TYPE.CARD;
  return digits.length <= DIGITS.deposit ? NUMBER_TYPE.DEPOSIT : NUMBER_TYPE.UNKNOWN;
}

export const setMask = (kind: Kind) =>
  ({ type: 'custom', options: { mask: MASK_TYPE[kind === NUMBER_TYPE.UNKNOWN ? 'deposit' : kind] } }) as const;

export const maskFor = (text: string) => setMask(findFormatOfNumberOnInputChange(text));

/** Only the holder of a valid number can be looked up. A mistyped one has the right length but a wrong check digit. */
export function judgeNumber(text: string): 'valid' | 'mistyped' | 'unfinished' {
  const number = searchTextOf(text);
  const format = findFormatOfNumberOnInputChange(text);
  const kind = findTypeOfNumber(number);
  // The first sixteen digits of an IBAN may happen to be the number of somebody's card.
  if (kind && (format !== NUMBER_TYPE.SHABA || kind === NUMBER_TYPE.SHABA)) return 'valid';
  return format !== NUMBER_TYPE.UNKNOWN && number.length === DIGITS[format] ? 'mistyped' : 'unfinished';
}
