import type { ListPair } from '../types/common';

export const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The records of a list from the server, without other entries. Anything but a list gives an empty one. */
export const recordsIn = <Item extends object>(list: readonly Item[] | null | undefined): Item[] =>
  Array.isArray(list) ? list.filter((item): item is Item => isRecord(item)) : [];

export const EMPTY_PAIR: ListPair<never> = { favoriteItems: [], otherItems: [] };
