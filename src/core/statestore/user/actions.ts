import type { CreditReportFees } from '../../types/config';
import * as types from '../actionTypes';
import type { UserInfo, UserState } from './reducer';

/** A field that is null or undefined is cleared; a field that is missing keeps its value. */
export const getUserInfo = (payload: UserInfo) => ({ type: types.GET_USER_INFO, payload }) as const;

export const getUserPermissions = (payload: string[]) => ({ type: types.GET_USER_PERMISSIONS, payload }) as const;

export const getFileToken = (payload: string) => ({ type: types.GET_FILE_TOKEN, payload }) as const;

export const getUserNationalCode = (payload: string) => ({ type: types.GET_USER_NATIONAL_CODE, payload }) as const;

export const getUserPhoneNumber = (payload: string) => ({ type: types.GET_USER_PHONE_NUMBER, payload }) as const;

/** Does the new mobile number belong to the holder of the national code? */
export const getChangePhoneNumber = (payload: boolean) => ({ type: types.GET_CHANGE_PHONE_NUMBER, payload }) as const;

export const getCustomerDefinitionStatus = (payload: UserState['customerDefinitionStatus']) =>
  ({ type: types.GET_CUSTOMER_DEFINITION_STATUS, payload }) as const;

export const setIranianScore = (payload?: CreditReportFees) => ({ type: types.GET_IRANIAN_SCORE, payload }) as const;
