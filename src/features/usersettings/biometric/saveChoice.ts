import { mayHaveBeenDone, reportUnlessTold } from '@/core/net/errors';
import { PreferenceApi } from '@/core/net/PreferenceApi';
import { quietly } from '@/core/net/quietly';
import { getBiometricAuthOnTrx } from '@/core/statestore/settings/actions';
import { fetchStoredSettingsData } from '@/core/statestore/settings/fetchStoredSettingsData';
import type { Thunk } from '@/core/statestore/store';

type Choice = Parameters<typeof PreferenceApi.updatePreference<'BIOMETRIC_AUTH_ON_TRX'>>[1];

/**
 * Whether payments are confirmed by finger or face. Resolves with what holds at the bank now. If the answer was lost,
 * the bank is asked; until it has told, the choice is unknown.
 */
export const saveChoice =
  (choice: Choice): Thunk<Promise<string | undefined>> =>
  async (dispatch, getState) => {
    try {
      const { data } = await PreferenceApi.updatePreference('BIOMETRIC_AUTH_ON_TRX', choice);
      dispatch(getBiometricAuthOnTrx(data.value));
    } catch (error) {
      if (!mayHaveBeenDone(error)) throw error;
      dispatch(getBiometricAuthOnTrx(undefined));
      await quietly(() => dispatch(fetchStoredSettingsData())).catch(reportUnlessTold);
      if (getState().settings.biometricAuthOnTrx !== choice.value) throw error;
    }
    return getState().settings.biometricAuthOnTrx;
  };
