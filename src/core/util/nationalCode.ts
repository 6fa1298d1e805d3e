/** Ten digits, of which the last one is the check digit. */
export function isNationalCodeValid(code: string): boolean {
  if (!/^[0-9]{10}$/.test(code)) return false;
  const digits = Array.from(code, Number);
  const check = digits.pop();
  const rest = digits.reduce((total, digit, index) => total + digit * (10 - index), 0) % 11;
  return check === (rest < 2 ? rest : 11 - rest);
}

/**
 * The serial on the back of a national card: "1A23456789", or ten digits on older cards. Customers often type their
 * national code there, which is refused.
 */
export function validateSerialNumber(serial: string, nationalCode?: string): boolean {
  if (/^[0-9][A-Za-z][0-9]{8}$/.test(serial)) return true;
  if (!/[0-9]{10}$/.test(serial)) return false;
  return nationalCode ? serial !== nationalCode : !isNationalCodeValid(serial);
}
