/*
 * Converts between the bank's view of an applicant and the values that the form edits, and
 * supplies the limits of its date field. initialValues merges a request with what was sent before,
 * the form changes the result, and bodyOf flattens it into a request body. Days are Persian
 * calendar texts such as 1370/01/06.
 */
import type { Place } from '@/components';
import { miladitoShamsi, shamsiToMiladi } from '@/core/util/dates';
import type { ApplicantBody, CustomerRequest, PostalAddress } from '../types';
import type { GroupCode } from './DepositGroup';

export interface Occupation {
  id: string;
  title: string;
}

export interface ApplicantValues {
  serialNumber?: string | null;
  postalCode?: string | null;
  issueDate?: string | null;
  province?: Place;
  birthLocation?: Place;
  occupation?: Occupation | null;
  depositGroup?: GroupCode | null;
  married: boolean;
  /** Not shown in the form, but sent back unchanged. */
  gender?: string;
}

/** The bank's values replace those sent before: a new photo of the card may have brought another serial number. */
export const initialValues = (
  { information, ...request }: CustomerRequest,
  lastSent?: ApplicantValues,
): ApplicantValues => ({
  ...lastSent,
  serialNumber: information?.serialNumber || request.serialNumber || lastSent?.serialNumber,
  postalCode: information?.postalCode || request.postalCode || lastSent?.postalCode,
  issueDate: information?.issueDate || lastSent?.issueDate,
  married: information?.married ?? lastSent?.married ?? false,
  gender: information?.gender ?? lastSent?.gender,
});

/**
 * The form keeps whole objects so that it can show their titles. The body takes the title of a
 * place but the id of an occupation, and null for a missing group. Fields not named here, such as
 * gender, pass through unchanged.
 */
export const bodyOf = ({
  province,
  birthLocation,
  occupation,
  depositGroup,
  ...others
}: ApplicantValues): ApplicantBody => ({
  ...others,
  province: province?.title,
  birthLocation: birthLocation?.title,
  occupation: occupation?.id,
  depositGroup: depositGroup?.value ?? null,
});

const DAY = 'jYYYY/jMM/jDD';
const DAY_MS = 24 * 60 * 60 * 1000;

export const today = () => miladitoShamsi(Date.now(), DAY);

/** A birth certificate is issued the day after the birth at the earliest. */
export function calcMinimumDate(birthDate: string | null | undefined) {
  const born = birthDate && shamsiToMiladi(birthDate);
  // Counting from noon UTC keeps the day the same in time zones less than twelve hours away. For
  // 1370/1/5, born is 1991-03-25; a day later gives 1370/01/06.
  return born ? miladitoShamsi(Date.parse(`${born}T12:00:00Z`) + DAY_MS, DAY) : undefined;
}

export const createAddressDetails = ({ province, townShip, street, street2, houseNumber, floor }: PostalAddress) => [
  { name: 'استان', value: province },
  { name: 'شهر', value: townShip },
  { name: 'خیابان', value: [street, street2].filter(Boolean).join(' ') },
  { name: 'پلاک', value: houseNumber?.toString() },
  { name: 'واحد', value: floor?.toString() },
];
