/**
 * A unique key for each row of a list. If several rows have the same key, such as a transfer and its fee, a number is
 * added to it.
 */
export function uniqueKeys<Row>(rows: readonly Row[], keyOf: (row: Row, index: number) => string): string[] {
  const seen = new Map<string, number>();
  return rows.map((row, index) => {
    const key = keyOf(row, index);
    const before = seen.get(key) ?? 0;
    seen.set(key, before + 1);
    return before ? `${key}#${before}` : key;
  });
}

/** Uses the rows' `id` or, without one, their position. */
export const keysById = (rows: readonly object[]) =>
  uniqueKeys(rows, (row: { id?: string | number }, index) => String(row.id ?? index));
