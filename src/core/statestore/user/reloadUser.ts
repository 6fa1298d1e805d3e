import { UserApi } from '../../net/UserApi';
import type { Thunk } from '../newStore';
import { initUserData } from './initUserData';

let changes = 0;

/** The bank may have changed the customer's record: what was read before is no longer current. */
export const outdateUser = () => {
  changes += 1;
};

/** Loads the customer's record again, after something that has changed it at the bank. */
export const reloadUser = (): Thunk<Promise<void>> => async (dispatch) => {
  const before = changes;
  const { data } = await UserApi.getWhoAmI();
  if (before !== changes) return dispatch(reloadUser());
  dispatch(initUserData(data));
};
