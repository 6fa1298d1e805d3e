import { reportUnlessTold } from '@/core/net/errors';
import type { Thunk } from '@/core/statestore/store';
import { getUserInfo } from '@/core/statestore/user/actions';
import { reloadUser } from '@/core/statestore/user/reloadUser';
import type { Referral } from '@/core/types/user';

/** After the bank has accepted a referral request. Its known effect holds even if the record can't be loaded again. */
export const referralChanged =
  (effect: Referral): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch(getUserInfo({ referralCodeObj: { ...getState().user.referralCodeObj, ...effect } }));
    await dispatch(reloadUser()).catch(reportUnlessTold);
  };
