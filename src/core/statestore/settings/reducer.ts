import type { Reducer } from 'redux';
import type { AppUpdate } from '../../types/config';
import type { Preference } from '../../types/user';
import * as types from '../actionTypes';
import type { RootAction } from '../newStore';

export interface SettingsState {
  config: Preference[] | null;
  fontSizeRatio: number;
  /**
   * Whether payments are confirmed by fingerprint or face; a string, as the bank stores it. Undefined after a change
   * that may or may not have reached the bank: payments are then confirmed.
   */
  biometricAuthOnTrx: 'true' | 'false' | undefined;
  /** The available app versions: Android's first, then that of iOS. */
  updateVersion?: AppUpdate[];
}

const initialSettingsState: SettingsState = { config: null, fontSizeRatio: 1, biometricAuthOnTrx: 'true' };

const findSettingKey = (preferences: readonly Preference[], key: string) =>
  preferences.find((preference) => preference.key === key);

export const settingsReducer: Reducer<SettingsState, RootAction> = (state = initialSettingsState, action) => {
  switch (action.type) {
    case types.GET_TAVORO_PREFERENCE:
      return {
        ...state,
        config: action.payload,
        // The bank may send the number as a text.
        fontSizeRatio: Number(findSettingKey(action.payload, 'FONT_SIZE')?.value) || 1,
        biometricAuthOnTrx:
          String(findSettingKey(action.payload, 'BIOMETRIC_AUTH_ON_TRX')?.value) === 'false' ? 'false' : 'true',
      };
    case types.GET_TAVORO_PREFERENCE_BIOMETRIC_AUTH_ON_TRX:
      return { ...state, biometricAuthOnTrx: action.payload };
    case types.GET_FONT_SIZE_RATIO:
      return { ...state, fontSizeRatio: action.payload };
    case types.GET_UPDATE_VERSION:
      return { ...state, updateVersion: action.payload };
    case types.CLEAR_CUSTOMER:
      return { ...initialSettingsState, updateVersion: state.updateVersion };
    default:
      return state;
  }
};
