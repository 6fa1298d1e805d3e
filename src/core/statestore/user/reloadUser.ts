import { UserApi } from '../../net/UserApi';
import type { Thunk } from '../newStore';
import { initUserData } from './initUserData';

/** Loads the customer's record again, after something that has changed it at the bank. */
export const reloadUser = (): Thunk<Promise<void>> => async (dispatch) => {
  const { data } = await UserApi.getWhoAmI();
  dispatch(initUserData(data));
};
