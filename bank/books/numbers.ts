/** Makes numbers with valid check digits from serial numbers. */

/** First six digits of the bank's own cards. */
export const OWN_CARDS = '681530';
const BANK_CODE = '062';

const weighted = (digits: string, weights: number[]) =>
  weights.reduce((sum, weight, index) => sum + weight * Number(digits[index]), 0);

/** Ten digits. */
export function nationalCode(serial: number): string {
  const digits = String(serial).padStart(9, '0');
  const rest = weighted(digits, [10, 9, 8, 7, 6, 5, 4, 3, 2]) % 11;
  return digits + (rest < 2 ? rest : 11 - rest);
}

/** Thirteen digits that begin with zero. */
export function depositNumber(serial: number): string {
  for (let filler = 0; ; filler++) {
    const digits = `0200${String(serial).padStart(7, '0')}${filler}`;
    const rest = weighted(digits, [47, 43, 41, 37, 31, 29, 23, 19, 17, 13, 7, 5]) % 11;
    if (rest !== 1) return digits + (rest && 11 - rest); // For a rest of 1 no check digit exists.
  }
}

/** Sixteen digits; the prefix says whose card it is. */
export function cardNumber(prefix: string, serial: number): string {
  const digits = prefix + String(serial).padStart(9, '0');
  const sum = [...digits].reduce((total, digit, index) => {
    const value = Number(digit) * (index % 2 ? 1 : 2);
    return total + (value > 9 ? value - 9 : value);
  }, 0);
  return digits + ((10 - (sum % 10)) % 10);
}

/** "IR" and 24 digits for a deposit of this bank, or of another one. */
export function iban(deposit: string, bankCode = BANK_CODE): string {
  const account = bankCode + deposit.padStart(19, '0');
  const check = 98n - (BigInt(`${account}182700`) % 97n);
  return `IR${String(check).padStart(2, '0')}${account}`;
}

export const isCardNumber = (text: string) =>
  /^\d{16}$/.test(text) && cardNumber(text.slice(0, 6), Number(text.slice(6, 15))) === text;

/** 24 digits of an IBAN, without its "IR". */
export const isIban = (digits: string) =>
  /^\d{24}$/.test(digits) && BigInt(`${digits.slice(2)}1827${digits.slice(0, 2)}`) % 97n === 1n;
