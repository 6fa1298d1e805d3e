import type { Id } from '../../types/common';
import type { CreditReportFees } from '../../types/config';
import type { Referral } from '../../types/user';
import * as types from '../actionTypes';
import { newReducer } from '../newReducer';

export interface UserState {
  avatarId: Id | null;
  birthdate: string;
  /** Customer number; null until the user is a customer of the bank. */
  cif: string | null;
  /** How far the opening of the first account has come. */
  customerDefinitionStatus: string | null;
  /** Gives access to pictures and files that views load by themselves, without the HTTP client. */
  fileToken: string | null;
  firstName: string;
  id: Id | null;
  lastName: string;
  nationalCode: string;
  permissions: string[];
  phoneNumber: string;
  /** Whether the mobile number belongs to the holder of the national code. Undefined if the bank hasn't said. */
  isPhoneNumbersSimilar?: boolean;
  iranianScore: CreditReportFees;
  formattedBirthdate?: string;
  foreignId?: string;
  referralCodeObj?: Referral;
  digitalRialWallet?: unknown;
  /** A change may or may not have reached the bank, and the record hasn't been read since. */
  isInDoubt?: boolean;
}

/** Part of the customer's record; null and undefined clear a field. */
export type UserInfo = { [Field in keyof UserState]?: UserState[Field] | null };

const initialUserState: UserState = {
  avatarId: null,
  birthdate: '',
  cif: null,
  customerDefinitionStatus: null,
  fileToken: null,
  firstName: '',
  id: null,
  lastName: '',
  nationalCode: '',
  permissions: [],
  phoneNumber: '',
  isPhoneNumbersSimilar: false,
  iranianScore: {},
};

/** The values that cleared fields get. */
const cleared: UserState = { ...initialUserState, isPhoneNumbersSimilar: undefined };

const valuesOf = (info: UserInfo): Partial<UserState> =>
  Object.fromEntries(Object.entries(info).map(([field, value]) => [field, value ?? cleared[field as keyof UserState]]));

export const userReducer = newReducer(
  initialUserState,
  {
    [types.GET_USER_INFO]: valuesOf,
    [types.GET_USER_PERMISSIONS]: 'permissions',
    [types.GET_FILE_TOKEN]: 'fileToken',
    [types.GET_USER_NATIONAL_CODE]: 'nationalCode',
    [types.GET_USER_PHONE_NUMBER]: 'phoneNumber',
    [types.GET_CHANGE_PHONE_NUMBER]: 'isPhoneNumbersSimilar',
    [types.GET_CUSTOMER_DEFINITION_STATUS]: 'customerDefinitionStatus',
    [types.GET_IRANIAN_SCORE]: (fees) => ({ iranianScore: { ...fees } }),
  },
  ['iranianScore'],
);
