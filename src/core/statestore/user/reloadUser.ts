import { UserApi } from '../../net/UserApi';
import type { Thunk } from '../newStore';
import { initUserData } from './initUserData';

let changeCount = 0;

/**
 * Call it when a change of the customer's record begins, and when it has ended: the bank may have made it at any time
 * between, so what was read before is no longer current. Returns how often it has been called.
 */
export const outdateUser = () => ++changeCount;

/** Loads the customer's record again, after something that has changed it at the bank. */
export const reloadUser = (): Thunk<Promise<void>> => async (dispatch) => {
  const before = changeCount;
  const { data } = await UserApi.getWhoAmI();
  if (before !== changeCount) return dispatch(reloadUser());
  dispatch(initUserData(data));
};
