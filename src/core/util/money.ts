/** An amount as the bank or a field gives it. Whole rials; a text may be longer than a number can hold. */
export type Amount = number | bigint | string | null | undefined;

/** As plain digits: JavaScript writes large numbers with an exponent. */
const plain = (value: number | bigint | string) => (Number.isInteger(value) ? BigInt(value) : value).toString();

const groups = (digits: string, size: number) => {
  const first = digits.length % size || size;
  const parts = [digits.slice(0, first)];
  for (let start = first; start < digits.length; start += size) parts.push(digits.slice(start, start + size));
  return parts;
};

/** "1234567" as "1٬234٬567". Every number in a text is grouped by itself. */
export const getMoney = (value: Amount = '', size = 3, separator = '٬') =>
  plain(value ?? '').replace(/[0-9]+/g, (digits) => groups(digits, size).join(separator));

/** Whether the bank has sent an amount. It may come as a text of digits, which is calculated with in the same way. */
export const isAmount = (value: unknown): value is number | string =>
  (typeof value === 'number' || (typeof value === 'string' && value.trim() !== '')) && Number.isFinite(Number(value));

export const UNKNOWN_AMOUNT = 'نامشخص';

/** "1٬234 ریال". An amount that the bank hasn't sent is unknown, not 0. */
export const rials = (amount: Amount) => (getMoney(amount) ? `${getMoney(amount)} ریال` : UNKNOWN_AMOUNT);

export const numberWithCommas = (value: Amount) => getMoney(value, 3, ',');

export const withoutCommas = (text: string) => text.replaceAll(',', '');

/** The number in a field's value or in an answer of the bank, which may be a text with commas. An empty value is 0. */
export const numberIn = (value: unknown) => Number(withoutCommas(String(value ?? '')));

/** Whole tomans; what is left in rials is dropped. */
export const rialToTomanDigit = (rials: number) => Math.floor(rials / 10);

const shift = (value: number, places: number) => {
  const [digits, exponent = 0] = String(value).split('e');
  return Number(`${digits}e${Number(exponent) + places}`);
};

/** Rounds to a power of ten without binary errors: 1.005 with the exponent -2 gives 1.01. */
export function decimalAdjust(
  kind: 'round' | 'floor' | 'ceil',
  value: number | string,
  exponent: number | string = 0,
): number {
  const places = Number(exponent);
  if (!Number.isInteger(places)) return NaN;
  return shift(Math[kind](shift(Number(value), -places)), places);
}
