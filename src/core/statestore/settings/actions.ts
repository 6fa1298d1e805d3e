import type { AppUpdate } from '../../types/config';
import type { Preference } from '../../types/user';
import * as types from '../actionTypes';

/** The preferences that the bank keeps for the customer. */
export const setSettingsData = (payload: Preference[]) => ({ type: types.GET_TAVORO_PREFERENCE, payload }) as const;

export const getBiometricAuthOnTrx = (payload: 'true' | 'false' | undefined) =>
  ({ type: types.GET_TAVORO_PREFERENCE_BIOMETRIC_AUTH_ON_TRX, payload }) as const;

export const getFontSizeRatio = (payload: number) => ({ type: types.GET_FONT_SIZE_RATIO, payload }) as const;

export const getUpdateVersion = (payload: AppUpdate[] | undefined) =>
  ({ type: types.GET_UPDATE_VERSION, payload }) as const;
