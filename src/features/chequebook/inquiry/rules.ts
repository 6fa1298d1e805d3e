import {
  CHEQUE_INQUIRY,
  CHEQUE_INQUIRY_ACCEPT,
  CHEQUE_INQUIRY_ISSUER,
  CHEQUE_INQUIRY_TRANSFER,
} from '@/core/net/endpoints';
import { FormValidatorUtil } from '@/core/util/FormValidatorUtil';
import { CHEQUE_NUMBER_FIELD, chequeMethods, REQUIRED, type InquiryType } from '../constants';

export const SAYAD_ID_LENGTH = 16;

export const sayadIdValidator = new FormValidatorUtil([
  { field: CHEQUE_NUMBER_FIELD, ...REQUIRED },
  {
    field: CHEQUE_NUMBER_FIELD,
    method: 'isLength',
    args: [{ min: SAYAD_ID_LENGTH, max: SAYAD_ID_LENGTH }],
    validWhen: true,
    label: 'شماره صیاد چک',
    message: 'باید ۱۶ رقم باشد.',
  },
]);

export const getInquiryURL = (key: string, kind?: InquiryType['id']) => {
  if (key === chequeMethods.ISSUE) return CHEQUE_INQUIRY_ACCEPT;
  if (kind === chequeMethods.INQUIRY_ISSUER) return CHEQUE_INQUIRY_ISSUER;
  return kind === chequeMethods.INQUIRY_TRANSFER ? CHEQUE_INQUIRY_TRANSFER : CHEQUE_INQUIRY;
};

/** The code on a cheque has several lines. The last one is the sayad id, but some codes end with an empty line. */
export const sayadIdIn = (code: string) => code.trim().split('\n').at(-1)?.trim() ?? '';
