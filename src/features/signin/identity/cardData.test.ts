/*
 * Checks which field `wrongCardData` names for a serial number and a birth date that are both
 * filled in.
 */
import { wrongCardData } from './cardData';

/**
 * Serves as the customer's national code and, in one row, as the serial, where it must be refused.
 */
const CODE = '0012345679';

test.each([
  ['1K23456789', '1370/01/01', undefined],
  ['1k23456789', '1402/12/29', undefined],
  ['1234567890', '1370/01/01', undefined],
  [CODE, '1370/01/01', 'nationalCodeSerial'],
  ['123456789K', '1370/01/01', 'nationalCodeSerial'],
  ['1K23456789', '1299/01/01', 'birthDay'],
  ['1K23456789', '1370/1/01', 'birthDay'],
  ['1K23456789', '1370/01/1', 'birthDay'],
] as const)('of the serial %s and the birth date %s, wrong is: %s', (nationalCodeSerial, birthDay, wrong) =>
  expect(wrongCardData({ nationalCodeSerial, birthDay }, CODE)).toBe(wrong),
);
