import { CONTACT_TYPE, NUMBER_TYPE } from '../constants/transfers';

type Text = string | null | undefined;

const sum = (numbers: readonly number[]) => numbers.reduce((total, number) => total + number, 0);

/** Sixteen digits with a right check digit. */
export function validateCard(card: Text): boolean {
  if (!card || !/^[0-9]{16}$/.test(card)) return false;
  const values = Array.from(card, (digit, index) => {
    const value = Number(digit) * (index % 2 ? 1 : 2);
    return value > 9 ? value - 9 : value;
  });
  return sum(values) % 10 === 0;
}

const DEPOSIT_WEIGHTS = [47, 43, 41, 37, 31, 29, 23, 19, 17, 13, 7, 5];

/** Whether the check digit of a deposit number is right. What follows the thirteenth digit doesn't matter. */
export function validateDeposit(deposit: Text): boolean {
  if (!deposit || !/^[0-9]{13}/.test(deposit)) return false;
  const rest = sum(DEPOSIT_WEIGHTS.map((weight, index) => weight * Number(deposit[index]))) % 11;
  // A remainder of 1 would need the check digit 10, so no number with it is valid.
  return rest !== 1 && Number(deposit[12]) === (rest && 11 - rest);
}

/** The remainder of a number of any length, divided by 97. */
export const iso7064Mod97_10 = (digits: string) =>
  Array.from(digits).reduce((rest, digit) => (rest * 10 + Number(digit)) % 97, 0);

const LETTERS_IR = '1827';

/** "IR" and 24 digits with right check digits. */
export function validateIranianSheba(iban: Text): boolean {
  if (!iban || !/^IR[0-9]{24}$/.test(iban)) return false;
  return iso7064Mod97_10(iban.slice(4) + LETTERS_IR + iban.slice(2, 4)) === 1;
}

export type NumberKind = 'card' | 'shaba' | 'deposit' | 'digitalRial';

/** What kind of account a typed or pasted number is. An IBAN may lack its "IR". */
export function findTypeOfNumber(number: Text): NumberKind | undefined {
  if (!number) return undefined;
  if (validateCard(number)) return NUMBER_TYPE.CARD;
  if (validateIranianSheba(number) || validateIranianSheba(`IR${number}`)) return NUMBER_TYPE.SHABA;
  if (number.length === 13 && number.startsWith('0') && validateDeposit(number)) return NUMBER_TYPE.DEPOSIT;
  if (number.length === 14 && number.startsWith('162')) return 'digitalRial';
  return undefined;
}

const KIND_NAMES: Partial<Record<NumberKind, string>> = { card: 'کارت', deposit: 'سپرده', shaba: 'شبا' };

export function getTypeOfNumberToPersian(number: Text): string {
  const kind = findTypeOfNumber(number);
  return (kind && KIND_NAMES[kind]) ?? '';
}

/** A number in groups, counted from its beginning. */
export function splitDigit(number: Text, size = 4): string[] | undefined {
  if (number === null || number === undefined) return undefined;
  return (
    String(number)
      .replace(new RegExp(`[0-9]{${size}}(?! )`, 'g'), '$& ')
      .match(/\S+/g) ?? []
  );
}

/** A card number in its four groups, "6815 3010 1234 5678". */
export const splitNumbers = (card: Text): string | undefined =>
  card ? splitDigit(card)?.slice(0, 4).join(' ') : undefined;

/** A saved number as customers know it. `type` is a value of CONTACT_TYPE. */
export function formatNumber(type: Text, number: string): string {
  if (type === CONTACT_TYPE.card) return splitNumbers(number) ?? '';
  if (type === CONTACT_TYPE.iban && !number.includes('IR')) return `IR${number}`;
  return number;
}

const LEFT_TO_RIGHT = '\u200e';
const masked = (number: string, start: number, hidden: number, end: number) =>
  LEFT_TO_RIGHT + String(number).slice(0, start) + '*'.repeat(hidden) + String(number).slice(end) + LEFT_TO_RIGHT;

/** For receipts that others may see: the middle of the number is hidden. */
export function encryptedFormatNumber(type: Text, number: Text): string | undefined {
  if (!type || !number) return undefined;
  // Thirteen digits are a deposit, whatever the record says.
  if (number.length !== 13 && type === CONTACT_TYPE.card) return masked(number, 6, 6, 12);
  if (number.length !== 13 && type === CONTACT_TYPE.iban) return masked(number, 8, 12, 20);
  return masked(number, 3, 5, 8);
}
