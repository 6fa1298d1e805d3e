import { MASK_TYPE } from '@/core/constants/inputs';
import { NUMBER_TYPE } from '@/core/constants/transfers';
import type { ValueOf } from '@/core/constants/valueOf';
import { findTypeOfNumber } from '@/core/util/accountNumbers';
import { persianNumberToEnglish } from '@/core/util/digits';
import { withoutIR } from '../account';

type Kind = ValueOf<typeof NUMBER_TYPE>;

const DIGITS = { card: 16, deposit: 13, shaba: 24 } as const;

/** "IR" before a digit, or the half of it that a deletion has left. A name that contains "ir" is no IBAN. */
const IBAN_PREFIX = /ir[\s-]*\d|^[ir]\d/i;

/** What the field's text is searched and looked up as: a number without "IR" and separators, a name as it is. */
export function searchTextOf(text: string) {
  const typed = persianNumberToEnglish(text).replaceAll('-', '').trim();
  return /^(ir)?[\d\s]*$/i.test(typed) ? withoutIR(typed.replace(/\s/g, '')) : typed;
}

/** The kind of number that a text is on its way to becoming. */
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

/** Only a valid number has a holder to ask for. A mistyped one is as long as its kind, with a wrong check digit. */
export function judgeNumber(text: string): 'valid' | 'mistyped' | 'unfinished' {
  const number = searchTextOf(text);
  const format = findFormatOfNumberOnInputChange(text);
  const kind = findTypeOfNumber(number);
  // The first sixteen digits of an IBAN may happen to be somebody's card.
  if (kind && (format !== NUMBER_TYPE.SHABA || kind === NUMBER_TYPE.SHABA)) return 'valid';
  return format !== NUMBER_TYPE.UNKNOWN && number.length === DIGITS[format] ? 'mistyped' : 'unfinished';
}
