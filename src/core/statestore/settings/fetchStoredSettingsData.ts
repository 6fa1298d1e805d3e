import { PreferenceApi } from '../../net/PreferenceApi';
import type { Thunk } from '../newStore';
import { setSettingsData } from './actions';

export const fetchStoredSettingsData = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const chosen = () => {
    const { fontSizeRatio, biometricAuthOnTrx } = getState().settings;
    return `${fontSizeRatio} ${biometricAuthOnTrx}`;
  };
  const before = chosen();
  const { data } = await PreferenceApi.getPreference();
  // If the customer has changed a preference meanwhile, this answer may be from before that.
  if (chosen() !== before) return dispatch(fetchStoredSettingsData());
  dispatch(setSettingsData(data));
};
