import { persianNumberToEnglish } from './digits';
import type { Amount } from './money';

const UNITS = ['', '\u200cیک\u200c', 'دو', 'سه', 'چهار', 'پنج', 'شش', 'هفت', 'هشت', 'نه'];
const TEENS = ['ده', 'یازده', 'دوازده', 'سیزده', 'چهارده', 'پانزده', 'شانزده', 'هفده', 'هجده', ' نوزده'];
const TENS = ['', '', 'بیست', 'سی', 'چهل', 'پنجاه', 'شصت', 'هفتاد', 'هشتاد', 'نود'];
const HUNDREDS = ['', 'یکصد', 'دویست', 'سیصد', 'چهارصد', 'پانصد', 'ششصد', 'هفتصد', 'هشتصد', 'نهصد'];
const SCALES = ['', ' هزار', ' میلیون', ' میلیارد', ' تریلیون', ' تریلیارد', ' کادریلیارد'];
const AND = ' و ';

/** The whole number that a text begins with, in any digits, with or without separators. */
function wholeNumber(value: Amount): bigint | undefined {
  if (typeof value === 'bigint') return value;
  if (typeof value === 'number') return Number.isFinite(value) ? BigInt(Math.trunc(value)) : undefined;
  const digits = /^\s*\+?(-?[0-9]+)/.exec(persianNumberToEnglish(value ?? '').replace(/[,٬]/g, ''))?.[1];
  return digits === undefined ? undefined : BigInt(digits);
}

const part = (table: readonly string[], index: number) => table[index] ?? '';

/** A number below a thousand in words. */
function groupWords(group: number): string {
  const [tens, units] = [Math.floor(group / 10) % 10, group % 10];
  const rest = tens === 1 ? [part(TEENS, units)] : [part(TENS, tens), part(UNITS, units)];
  return [part(HUNDREDS, Math.floor(group / 100)), ...rest].filter(Boolean).join(AND);
}

/** A whole number in words; empty for zero, and for numbers beyond the largest scale. */
export function wordifyfa(value: Amount): string {
  const number = wholeNumber(value) ?? 0n;
  if (number < 0n) {
    const words = wordifyfa(-number);
    return words && `منفی ${words}`;
  }
  const words: string[] = [];
  let rest = number;
  for (const scale of SCALES) {
    const group = Number(rest % 1000n);
    if (group) words.unshift(groupWords(group) + scale);
    rest /= 1000n;
  }
  return rest ? '' : words.join(AND);
}

export const wordifyRials = (value: Amount) => `${wordifyfa(value)} ریال`;

/** An amount as customers say it: tomans in words. Below one toman the rials in digits; nothing where there is no amount. */
export function wordifyRialsInTomans(rials: Amount): string {
  const number = wholeNumber(rials);
  if (number === undefined) return '';
  if (number > -10n && number < 10n) return `${number} ریال`;
  const roundedDown = number < 0n ? (number - 9n) / 10n : number / 10n;
  return `${wordifyfa(roundedDown)} تومان`;
}

/** Tomans and the rials that are left over, both in words. */
export function concatRialWithToman(rials: Amount): string {
  const number = wholeNumber(rials);
  if (!number) return wordifyRialsInTomans(rials);
  const [tomans, left] = [number / 10n, number % 10n];
  if (!tomans) return wordifyRials(left);
  // The sign stands in front of the whole amount, so the rest is said without it.
  return [`${wordifyfa(tomans)} تومان`, left && wordifyRials(left < 0n ? -left : left)].filter(Boolean).join(' ');
}
