import type { TagColorEntry } from '../../types/config';
import type { Tag } from '../../types/transaction';
import { GET_SUGGESTED_TAGS, GET_TAGS_COLORS } from '../actionTypes';

/** The customer's own tags. */
export const getSuggestedTags = (payload: Tag[]) => ({ type: GET_SUGGESTED_TAGS, payload }) as const;

export const getTagsColor = (payload: TagColorEntry[]) => ({ type: GET_TAGS_COLORS, payload }) as const;
