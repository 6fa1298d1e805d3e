/** `name` tells the items of a list apart. */
export interface CheckItem {
  name: string;
  selected?: boolean;
}

export const flipAll = <Item extends CheckItem>(items: readonly Item[]): Item[] =>
  items.map((item) => ({ ...item, selected: !item.selected }));

/**
 * The items after a press. With `singleSelect` the item is toggled, as a consent is; otherwise the item becomes the one
 * that is selected, and stays selected when it is pressed again.
 */
export const press = <Item extends CheckItem>(
  items: readonly Item[],
  position: number,
  singleSelect: boolean,
): Item[] => (singleSelect ? flipAll(items) : items.map((item, index) => ({ ...item, selected: index === position })));
