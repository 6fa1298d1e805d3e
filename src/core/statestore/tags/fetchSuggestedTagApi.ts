import { tagCalls } from '../../net/tagCalls';
import type { Thunk } from '../newStore';
import { getSuggestedTags } from './actions';

export const fetchSuggestedTagApi = (): Thunk<Promise<void>> => async (dispatch) => {
  const { data } = await tagCalls.getTags();
  dispatch(getSuggestedTags(data));
};
