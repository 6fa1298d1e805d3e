/** `name` tells the items of a list apart. */
export interface CheckItem {
  name: string;
  selected?: boolean;
}

export const flipAll = <Item extends CheckItem>(items: readonly Item[]): Item[] =>
  items.map((item) => ({ ...item, selected: !item.selected }));

/** `singleSelect` is for a consent, which is given and taken back; else one of several is chosen, and stays so when pressed again. */
export const press = <Item extends CheckItem>(
  items: readonly Item[],
  position: number,
  singleSelect: boolean,
): Item[] => (singleSelect ? flipAll(items) : items.map((item, index) => ({ ...item, selected: index === position })));
