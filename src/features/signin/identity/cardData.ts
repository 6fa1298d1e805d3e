/*
 * Holds the rules for the card data: `cardDataRules` requires both fields, and `wrongCardData`
 * then checks their form.
 */
import { FormValidatorUtil, required } from '@/core/util/FormValidatorUtil';
import { validateSerialNumber } from '@/core/util/nationalCode';

/**
 * Checks the form and not the calendar: 1402/12/29 passes and so does 1370/19/39, but 1299/01/01
 * and 1370/1/01 don't.
 */
const BIRTHDAY_REGEX = /^(13|14)\d{2}\/[0-1]\d\/[0-3]\d$/;

export interface CardData {
  nationalCodeSerial: string;
  birthDay: string;
}

export const cardDataRules = new FormValidatorUtil([
  required('nationalCodeSerial', 'سریال کدملی'),
  required('birthDay', 'تاریخ تولد'),
]);

/** Which of the two fields is certainly wrong, once both are filled in. */
export function wrongCardData(
  { nationalCodeSerial, birthDay }: CardData,
  nationalCode: string | undefined,
): keyof CardData | undefined {
  // The serial goes first, so if both fields are wrong, only the serial is named.
  if (!validateSerialNumber(nationalCodeSerial, nationalCode)) return 'nationalCodeSerial';
  return BIRTHDAY_REGEX.test(birthDay) ? undefined : 'birthDay';
}
