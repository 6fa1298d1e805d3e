import { newestOnly } from '@/core/hooks/newestOnly';
import { mayHaveBeenDone, reportUnlessTold } from '@/core/net/errors';
import { PreferenceApi } from '@/core/net/PreferenceApi';
import { quietly } from '@/core/net/quietly';
import { getBiometricAuthOnTrx } from '@/core/statestore/settings/actions';
import { fetchStoredSettingsData } from '@/core/statestore/settings/fetchStoredSettingsData';
import type { Thunk } from '@/core/statestore/store';

type Choice = Parameters<typeof PreferenceApi.updatePreference<'BIOMETRIC_AUTH_ON_TRX'>>[1];

const newest = newestOnly();

/**
 * Saves whether payments are confirmed by fingerprint or face. Resolves with the value that the bank has now. If the
 * answer was lost, the value is unknown until it has been loaded from the bank.
 */
export const saveChoice =
  (choice: Choice): Thunk<Promise<string | undefined>> =>
  async (dispatch, getState) => {
    try {
      await newest(
        () => PreferenceApi.updatePreference('BIOMETRIC_AUTH_ON_TRX', choice),
        ({ data }) => dispatch(getBiometricAuthOnTrx(data.value)),
      );
    } catch (error) {
      if (!mayHaveBeenDone(error)) throw error;
      dispatch(getBiometricAuthOnTrx(undefined));
      await quietly(() => dispatch(fetchStoredSettingsData())).catch(reportUnlessTold);
      if (getState().settings.biometricAuthOnTrx !== choice.value) throw error;
    }
    return getState().settings.biometricAuthOnTrx;
  };
