import { miladitoShamsi, type ServerDate } from './dates';

export interface DayGroup<Row> {
  /** "2024-03-20"; empty for rows without a date. */
  title: string;
  data: Row[];
}

type Dated = { perDate?: string };

/** Groups rows by their day at the bank, the newest day first; within a day they keep their order. */
export function groupData<Row extends object, Field extends keyof Row>(
  rows: readonly (Row & { [Name in Field]?: ServerDate })[],
  dateField: Field,
): DayGroup<Omit<Row, 'perDate'>>[] {
  const days = new Map<string, Omit<Row, 'perDate'>[]>();
  for (const row of rows) {
    const { perDate, ...rest }: Row & Dated = row;
    const day = perDate ?? miladitoShamsi(row[dateField], 'YYYY-MM-DD') ?? '';
    const group = days.get(day);
    if (group) group.push(rest);
    else days.set(day, [rest]);
  }
  return [...days].map(([title, data]) => ({ title, data })).sort((a, b) => (a.title < b.title ? 1 : -1));
}
