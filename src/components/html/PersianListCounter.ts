const PERSIAN_ZERO = 0x06f0;

/** The number of a list's item, in Persian digits. */
export const PersianListCounter = (position: number) =>
  String(position).replace(/\d/g, (digit) => String.fromCharCode(PERSIAN_ZERO + Number(digit)));
