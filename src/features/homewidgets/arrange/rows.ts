import type { Card } from '@/core/types/card';
import type { ListPair } from '@/core/types/common';
import type { Deposit } from '@/core/types/deposit';
import type { SortRow } from '@/core/types/widget';
import { recordsIn } from '@/core/util/records';

export const ROW_HEIGHT = 64;

/** A widget on Home and an available one can have the same id. */
export const keyOf = ({ type, id }: SortRow) => `${type}-${id}`;

export const labelOf = ({ title, subtitle }: SortRow) => [subtitle?.trim(), title].filter(Boolean).join('، ');

export const idsOf = (rows: readonly SortRow[]) => rows.map(({ id }) => id);

/** Rows for the cards or deposits that are chosen, and for the others. */
export const accountRows = (list: ListPair<Card | Deposit> | null | undefined, type: string) => {
  const rowOf = (account: Card | Deposit): SortRow => ({
    id: account.id,
    title: 'pan' in account ? account.pan : account.accountNumber,
    subtitle: account.title,
    type,
  });
  return {
    userData: recordsIn(list?.favoriteItems).map(rowOf),
    availableData: recordsIn(list?.otherItems).map(rowOf),
  };
};
