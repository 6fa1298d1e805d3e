import type { ListPair, NotLoaded } from '../types/common';
import { recordsIn } from './records';

/** The number of stored deposits or cards; undefined while they aren't loaded. */
export const countAccounts = (list: ListPair<object> | NotLoaded) =>
  list && !Array.isArray(list) ? recordsIn(list.favoriteItems).length + recordsIn(list.otherItems).length : undefined;
