import { perCustomer } from './customers';

/** The ids of the customer's favourites, in his order. */
export const favouritesOf = perCustomer(() => ({ deposits: [] as number[], cards: [] as number[] }));

export function split<Item extends { id: number }>(items: Item[], chosen: number[]) {
  return {
    favoriteItems: chosen.flatMap((id) => items.filter((item) => item.id === id)),
    otherItems: items.filter((item) => !chosen.includes(item.id)),
  };
}

export function toggle(chosen: number[], id: number): void {
  const index = chosen.indexOf(id);
  if (index < 0) chosen.push(id);
  else chosen.splice(index, 1);
}

/** Sets a new order. Ids that aren't the customer's own are ignored. */
export function reorder(chosen: number[], order: unknown[], items: { id: number }[]): void {
  chosen.splice(
    0,
    Infinity,
    ...items
      .map(({ id }) => id)
      .filter((id) => order.includes(id))
      .sort((a, b) => order.indexOf(a) - order.indexOf(b)),
  );
}
