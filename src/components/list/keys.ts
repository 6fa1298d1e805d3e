/** A key for each row of a list. Rows that are called alike, as a transfer and its fee can be, are told apart by a number. */
export function uniqueKeys<Row>(rows: readonly Row[], keyOf: (row: Row, index: number) => string): string[] {
  const seen = new Map<string, number>();
  return rows.map((row, index) => {
    const key = keyOf(row, index);
    const before = seen.get(key) ?? 0;
    seen.set(key, before + 1);
    return before ? `${key}#${before}` : key;
  });
}

/** By the rows' `id`, or by their position where they have none. */
export const keysById = (rows: readonly object[]) =>
  uniqueKeys(rows, (row: { id?: string | number }, index) => String(row.id ?? index));
