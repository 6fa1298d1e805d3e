import { PreferenceApi } from '../../net/PreferenceApi';
import type { Thunk } from '../newStore';
import { setSettingsData } from './actions';

export const fetchStoredSettingsData = (): Thunk<Promise<void>> => async (dispatch) => {
  const { data } = await PreferenceApi.getPreference();
  dispatch(setSettingsData(data));
};
