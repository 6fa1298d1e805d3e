import { UserApi } from '../../net/UserApi';
import type { Thunk } from '../newStore';
import { initUserData } from './initUserData';

/** After something that changes what the bank knows of the customer. */
export const reloadUser = (): Thunk<Promise<void>> => async (dispatch) => {
  const { data } = await UserApi.getWhoAmI();
  dispatch(initUserData(data));
};
