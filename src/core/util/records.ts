export const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** The records of a list from the server. A null or a stray value among them is left out, and what is no list has none. */
export const recordsIn = <Item extends object>(list: readonly Item[] | null | undefined): Item[] =>
  Array.isArray(list) ? list.filter((item): item is Item => isRecord(item)) : [];
