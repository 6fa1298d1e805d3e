import { transferCalls } from '../../net/transferCalls';
import type { Thunk } from '../newStore';
import { setDestinationContacts, setMyDestinationContacts } from './actions';

export const callDestinationContacts = (): Thunk<Promise<void>> => async (dispatch) => {
  const { data } = await transferCalls.getDestinations({ amount: 0 });
  const groups = data.map(({ owner, mySelf, avatarId, contacts }) => ({ owner, mySelf, avatarId, data: contacts }));
  dispatch(setDestinationContacts(groups));
  dispatch(setMyDestinationContacts(groups.filter(({ mySelf }) => mySelf === true)));
};
