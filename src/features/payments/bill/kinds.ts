import type { Contact } from '@/core/types/contact';
import { isMobileNumber } from '@/core/util/mobileNumber';
import { isRecord } from '@/core/util/records';
import { billIcon } from '../billIcon';
import type { BillKind, BillType } from '../types';
import { BILL_ID_FIELD, BILL_ID_LENGTH, BILL_TYPE_BY_NUMBER, KIND } from './constants';

export const LANDLINE = /^0[0-8]\d{9}$/;

export const subTypeOf = ({ id }: Pick<BillKind, 'id'>) => `BILL_${id.toUpperCase()}`;

/** Taxes, and any type that the bank adds later, have no icon of their own. */
export const iconOf = (subType: string | undefined) => billIcon(subType) ?? 'Bill';

/** The bank's table of bill types as a list, in the same order. */
export const kindsOf = (table: Record<string, BillType>): BillKind[] =>
  Object.entries(table)
    .filter(([, kind]) => isRecord(kind))
    .map(([id, { title, enabled, fields, type }]) => ({
      id,
      title: title ?? '',
      enabled: enabled !== false,
      fields: fields?.length ? fields : [BILL_ID_FIELD],
      type: type || id,
      icon: iconOf(subTypeOf({ id })),
    }));

const named = (name: string | undefined, types: readonly BillKind[]) =>
  types.find(({ id }) => id.toUpperCase() === name?.toUpperCase()) ?? null;

export const getBillTypeById = (billId: string | null | undefined, types: readonly BillKind[] = []) =>
  named(BILL_TYPE_BY_NUMBER[billId?.at(-2) ?? 0], types);

/** Guesses the type, in lower case, from a number alone. */
function detectBillTypeByVoice(number: string, types: readonly BillKind[]): string {
  if (LANDLINE.test(number)) return KIND.tel;
  if (isMobileNumber(number)) return KIND.mobile;
  const kind = number.length === BILL_ID_LENGTH ? getBillTypeById(number, types) : null;
  return (kind?.id ?? KIND.paymentNumber).toLowerCase();
}

/** The type of a saved bill, or of a number in a voice command. */
export const kindOfContact = ({ number, subType }: Pick<Contact, 'number' | 'subType'>, types: readonly BillKind[]) =>
  named(subType ? subType.split('_')[1] : detectBillTypeByVoice(number, types), types);

export const kindOfBarcodes = (types: readonly BillKind[]) => named(KIND.paymentNumber, types) ?? types.at(-1);
