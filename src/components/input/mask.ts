import type { MASK_TYPE, MOBILE_INPUT, MONEY_MASK } from '@/core/constants/inputs';
import { persianNumberToEnglish } from '@/core/util/digits';
import { mobileNumberIn } from '@/core/util/mobileNumber';
import { numberWithCommas } from '@/core/util/money';

/**
 * In a pattern, "9" stands for a digit and "*" for any character; all other characters are separators, which the mask
 * adds.
 */
export type Mask =
  | typeof MONEY_MASK
  | typeof MOBILE_INPUT.maskOptions
  | { type: 'custom'; options: { mask: (typeof MASK_TYPE)[keyof typeof MASK_TYPE] | (string & {}) } };

/**
 * Direction marks and other invisible characters, which are often copied with numbers. Zero-width non-joiners aren't
 * among them: Persian words need them.
 */
const INVISIBLE = /[\u200b\u200e\u200f\u061c\u202a-\u202e\u2060\u2066-\u2069\ufeff]/g;

export const withoutInvisible = (text: string) => text.replace(INVISIBLE, '');

/** Amounts are whole numbers: "1,250.50" is 1250, not 125050. In Persian "/" can be a decimal mark too. */
export const withoutDecimals = (text: string) => text.replace(/[.٫/]\p{Nd}{0,2}(?=\P{Nd}*$)/u, '');

/** The characters of a text without the mask's separators. */
export function marksOf(text: string, mask: Mask | undefined) {
  const visible = withoutInvisible(text);
  if (!mask) return visible;
  const latin = persianNumberToEnglish(visible);
  if (mask.type === 'custom' && mask.options.mask.includes('*')) return latin;
  return latin.replace(mask.type === 'mobile' ? /[^0-9+]/g : /[^0-9]/g, '');
}

const fillPattern = (text: string, pattern: string) => {
  const marks = [...text];
  let filled = '';
  let between = '';
  for (const place of pattern) {
    if (place !== '9' && place !== '*') {
      between += place;
      continue;
    }
    const mark = marks.shift();
    if (mark === undefined) break;
    filled += between + mark;
    between = '';
  }
  return filled;
};

/** Adds the mask's separators. Leading zeros of an amount are kept. */
export function fillMask(text: string, mask: Mask | undefined) {
  const marks = marksOf(text, mask);
  if (!mask || mask.type === 'mobile') return marks;
  return mask.type === 'money' ? numberWithCommas(marks) : fillPattern(marks, mask.options.mask);
}

/** The text as the screen and the bank get it. */
export function applyMask(text: string, mask: Mask | undefined) {
  if (mask?.type === 'mobile') return mobileNumberIn(text);
  if (mask?.type === 'money') return fillMask(marksOf(withoutDecimals(text), mask).replace(/^0+(?=[0-9])/, ''), mask);
  return fillMask(text, mask);
}

/** The number of characters that fit into a mask. */
export const roomOf = (mask: Mask | undefined) =>
  mask?.type === 'custom' ? mask.options.mask.replace(/[^9*]/g, '').length : Infinity;
