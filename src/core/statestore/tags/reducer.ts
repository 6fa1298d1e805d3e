import type { Reducer } from 'redux';
import type { TagColorEntry } from '../../types/config';
import type { Tag } from '../../types/transaction';
import { CLEAR_CUSTOMER, GET_SUGGESTED_TAGS, GET_TAGS_COLORS } from '../actionTypes';
import type { RootAction } from '../newStore';

export interface TagsState {
  tagColors: TagColorEntry[];
  /** `tagColors` by the name of the colour. */
  tagColorsObj: Partial<Record<string, TagColorEntry & { selected: boolean }>>;
  tags: Tag[];
}

const initialTagsState: TagsState = { tagColors: [], tagColorsObj: {}, tags: [] };

export const tagsReducer: Reducer<TagsState, RootAction> = (state = initialTagsState, action) => {
  switch (action.type) {
    case GET_SUGGESTED_TAGS:
      return { ...state, tags: action.payload };
    case GET_TAGS_COLORS:
      return {
        ...state,
        tagColors: action.payload,
        tagColorsObj: Object.fromEntries(action.payload.map((entry) => [entry.color, { ...entry, selected: false }])),
      };
    case CLEAR_CUSTOMER:
      return { ...state, tags: [] };
    default:
      return state;
  }
};
