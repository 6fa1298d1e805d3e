import type { Reducer } from 'redux';
import type { Id } from '../../types/common';
import type { CreditReportFees } from '../../types/config';
import type { Referral } from '../../types/user';
import * as types from '../actionTypes';
import type { RootAction } from '../newStore';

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

const merged = (state: UserState, info: UserInfo): UserState => {
  const next = { ...state };
  const set = <Field extends keyof UserState>(field: Field, value: UserInfo[Field]) => {
    next[field] = value ?? cleared[field];
  };
  for (const field of Object.keys(info) as (keyof UserState)[]) set(field, info[field]);
  return next;
};

export const userReducer: Reducer<UserState, RootAction> = (state = initialUserState, action) => {
  switch (action.type) {
    case types.GET_USER_INFO:
      return merged(state, action.payload);
    case types.GET_USER_PERMISSIONS:
      return { ...state, permissions: action.payload };
    case types.GET_FILE_TOKEN:
      return { ...state, fileToken: action.payload };
    case types.GET_USER_NATIONAL_CODE:
      return { ...state, nationalCode: action.payload };
    case types.GET_USER_PHONE_NUMBER:
      return { ...state, phoneNumber: action.payload };
    case types.GET_CHANGE_PHONE_NUMBER:
      return { ...state, isPhoneNumbersSimilar: action.payload };
    case types.GET_CUSTOMER_DEFINITION_STATUS:
      return { ...state, customerDefinitionStatus: action.payload };
    case types.GET_IRANIAN_SCORE:
      return { ...state, iranianScore: { ...action.payload } };
    case types.CLEAR_CUSTOMER:
      return { ...initialUserState, iranianScore: state.iranianScore };
    default:
      return state;
  }
};
