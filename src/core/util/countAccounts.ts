import type { ListPair, NotLoaded } from '../types/common';
import { recordsIn } from './records';

/** The number of stored deposits or cards, or of some of them; undefined while they aren't loaded. */
export const countAccounts = <Item extends object>(
  list: ListPair<Item> | NotLoaded,
  isCounted: (item: Item) => boolean = () => true,
) =>
  list && !Array.isArray(list)
    ? [...recordsIn(list.favoriteItems), ...recordsIn(list.otherItems)].filter(isCounted).length
    : undefined;
