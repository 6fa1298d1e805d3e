import { TagsApi } from '../../net/TagsApi';
import type { Thunk } from '../newStore';
import { getSuggestedTags } from './actions';

export const fetchSuggestedTagApi = (): Thunk<Promise<void>> => async (dispatch) => {
  const { data } = await TagsApi.getTags();
  dispatch(getSuggestedTags(data));
};
