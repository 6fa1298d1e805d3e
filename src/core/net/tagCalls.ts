import type { Tag } from '../types/transaction';
import { TAGS } from './endpoints';
import { HttpService } from './HttpService';

export const tagCalls = {
  /** The tags that the customer has made. */
  getTags: () => HttpService.get<Tag[]>(TAGS, { none: [] }),
};
