import { reportUnlessTold } from '@/core/net/errors';
import type { Thunk } from '@/core/statestore/store';
import { getUserInfo } from '@/core/statestore/user/actions';
import { reloadUser } from '@/core/statestore/user/reloadUser';
import type { Referral } from '@/core/types/user';

/**
 * Updates the store after the bank has accepted a referral request. The known change is shown even if the customer's
 * record can't be loaded again.
 */
export const referralChanged =
  (effect: Referral): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch(getUserInfo({ referralCodeObj: { ...getState().user.referralCodeObj, ...effect } }));
    await dispatch(reloadUser()).catch(reportUnlessTold);
  };
