import type { MASK_TYPE, MONEY_MASK } from '@/core/constants/inputs';
import { persianNumberToEnglish } from '@/core/util/digits';
import { numberWithCommas } from '@/core/util/money';

/** In a pattern "9" stands for a digit, "*" for any character; all else is written into the text. */
export type Mask =
  typeof MONEY_MASK | { type: 'custom'; options: { mask: (typeof MASK_TYPE)[keyof typeof MASK_TYPE] | (string & {}) } };

/** Marks of direction and the like, which come along with copied numbers. Persian words need their joiners. */
const INVISIBLE = /[\u200b\u200e\u200f\u061c\u202a-\u202e\u2060\u2066-\u2069\ufeff]/g;

export const withoutInvisible = (text: string) => text.replace(INVISIBLE, '');

/** An amount is whole: "1,250.50" is 1250, not a hundred times as much. Persian also writes the decimal mark as "/". */
export const withoutDecimals = (text: string) => text.replace(/[.٫/]\p{Nd}{0,2}(?=\P{Nd}*$)/u, '');

/** Only these count when a text is brought into its mask; the rest is written by the mask. */
export function marksOf(text: string, mask: Mask | undefined) {
  const visible = withoutInvisible(text);
  if (!mask) return visible;
  const latin = persianNumberToEnglish(visible);
  return mask.type === 'custom' && mask.options.mask.includes('*') ? latin : latin.replace(/[^0-9]/g, '');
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

/** Writes the mask around what counts. Zeros in front of an amount stay. */
export function fillMask(text: string, mask: Mask | undefined) {
  const marks = marksOf(text, mask);
  if (!mask) return marks;
  return mask.type === 'money' ? numberWithCommas(marks) : fillPattern(marks, mask.options.mask);
}

/** A text as the screen and the bank read it. */
export const applyMask = (text: string, mask: Mask | undefined) =>
  fillMask(mask?.type === 'money' ? marksOf(withoutDecimals(text), mask).replace(/^0+(?=[0-9])/, '') : text, mask);

/** How many characters a mask has room for. */
export const roomOf = (mask: Mask | undefined) =>
  mask?.type === 'custom' ? mask.options.mask.replace(/[^9*]/g, '').length : Infinity;
