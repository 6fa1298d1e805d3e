import type { TagColorEntry } from '../../types/config';
import type { Tag } from '../../types/transaction';
import { GET_SUGGESTED_TAGS, GET_TAGS_COLORS } from '../actionTypes';
import { newReducer } from '../newReducer';

export interface TagsState {
  tagColors: TagColorEntry[];
  /** `tagColors` by the name of the colour. */
  tagColorsObj: Partial<Record<string, TagColorEntry & { selected: boolean }>>;
  tags: Tag[];
}

export const tagsReducer = newReducer<TagsState>(
  { tagColors: [], tagColorsObj: {}, tags: [] },
  {
    [GET_SUGGESTED_TAGS]: 'tags',
    [GET_TAGS_COLORS]: (tagColors) => ({
      tagColors,
      tagColorsObj: Object.fromEntries(tagColors.map((entry) => [entry.color, { ...entry, selected: false }])),
    }),
  },
  ['tagColors', 'tagColorsObj'],
);
