import { transferCalls } from '../../net/transferCalls';
import { toGroups } from '../../util/destinations';
import type { Thunk } from '../newStore';
import { setDestinationContacts, setMyDestinationContacts } from './actions';

export const callDestinationContacts = (): Thunk<Promise<void>> => async (dispatch) => {
  const { data } = await transferCalls.getDestinations({ amount: 0 });
  const groups = toGroups(data);
  dispatch(setDestinationContacts(groups));
  dispatch(setMyDestinationContacts(groups.filter(({ mySelf }) => mySelf === true)));
};
