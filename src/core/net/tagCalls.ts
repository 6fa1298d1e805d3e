import type { Tag } from '../types/transaction';
import { TAGS } from './endpoints';
import { HttpService } from './HttpService';

export const tagCalls = {
  /** The customer's own. */
  getTags: () => HttpService.get<Tag[]>(TAGS),
};
