import { mayHaveBeenDone, reportUnlessTold } from '../../net/errors';
import { quietly } from '../../net/quietly';
import type { Thunk } from '../newStore';
import { getUserInfo } from './actions';
import type { UserState } from './reducer';
import { outdateUser, reloadUser } from './reloadUser';

/**
 * For a request that changes the customer's record. If its answer was lost, or another change overlapped with it, the
 * record is loaded again, and this resolves with undefined. After a lost answer it rejects unless `isDone` finds the
 * change in the record. Until the record has been loaded, it is marked as in doubt, and no page shows it.
 */
export const changeUser =
  <Answer>(request: Promise<Answer>, isDone: (user: UserState) => boolean): Thunk<Promise<Answer | undefined>> =>
  async (dispatch, getState) => {
    const begun = outdateUser();
    let failure: unknown;
    try {
      const answer = await request;
      // If another change has begun or ended meanwhile, only the bank knows which of them came last.
      if (outdateUser() === begun + 1) return answer;
    } catch (error) {
      if (!mayHaveBeenDone(error)) throw error;
      outdateUser();
      failure = error;
    }
    dispatch(getUserInfo({ isInDoubt: true }));
    await quietly(() => dispatch(reloadUser())).catch(reportUnlessTold);
    const { user } = getState();
    if (failure && (user.isInDoubt || !isDone(user))) throw failure;
    return undefined;
  };
