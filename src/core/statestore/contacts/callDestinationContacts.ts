import { TransferApi } from '../../net/TransferApi';
import type { Thunk } from '../newStore';
import { setDestinationContacts, setMyDestinationContacts } from './actions';

export const callDestinationContacts = (): Thunk<Promise<void>> => async (dispatch) => {
  const { data } = await TransferApi.getDestinations({ amount: 0 });
  const groups = data.map(({ owner, mySelf, avatarId, contacts }) => ({ owner, mySelf, avatarId, data: contacts }));
  dispatch(setDestinationContacts(groups));
  dispatch(setMyDestinationContacts(groups.filter(({ mySelf }) => mySelf === true)));
};
