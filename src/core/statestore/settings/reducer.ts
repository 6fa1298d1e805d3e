import type { AppUpdate } from '../../types/config';
import type { Preference } from '../../types/user';
import * as types from '../actionTypes';
import { newReducer } from '../newReducer';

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

const findSettingKey = (preferences: readonly Preference[], key: string) =>
  preferences.find((preference) => preference.key === key);

export const settingsReducer = newReducer<SettingsState>(
  { config: null, fontSizeRatio: 1, biometricAuthOnTrx: 'true' },
  {
    [types.GET_TAVORO_PREFERENCE]: (config) => ({
      config,
      // The bank may send the number as a text.
      fontSizeRatio: Number(findSettingKey(config, 'FONT_SIZE')?.value) || 1,
      biometricAuthOnTrx: String(findSettingKey(config, 'BIOMETRIC_AUTH_ON_TRX')?.value) === 'false' ? 'false' : 'true',
    }),
    [types.GET_TAVORO_PREFERENCE_BIOMETRIC_AUTH_ON_TRX]: 'biometricAuthOnTrx',
    [types.GET_FONT_SIZE_RATIO]: 'fontSizeRatio',
    [types.GET_UPDATE_VERSION]: 'updateVersion',
  },
  ['updateVersion'],
);
