import { PreferenceApi } from '../../net/PreferenceApi';
import { recordsIn } from '../../util/records';
import type { Thunk } from '../newStore';
import { getBiometricAuthOnTrx, getFontSizeRatio, setSettingsData } from './actions';

export const fetchStoredSettingsData = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const before = getState().settings;
  const { data } = await PreferenceApi.getPreference();
  const { fontSizeRatio, biometricAuthOnTrx } = getState().settings;
  dispatch(setSettingsData(recordsIn(data)));
  // What the customer has changed meanwhile is newer than this answer.
  if (fontSizeRatio !== before.fontSizeRatio) dispatch(getFontSizeRatio(fontSizeRatio));
  if (biometricAuthOnTrx !== before.biometricAuthOnTrx) dispatch(getBiometricAuthOnTrx(biometricAuthOnTrx));
};
