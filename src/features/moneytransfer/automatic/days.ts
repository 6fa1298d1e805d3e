import { miladitoShamsi, shamsiToMiladi, type ServerDate } from '@/core/util/dates';

const DAY = 'jYYYY/jM/jD';

export const todayInShamsi = () => miladitoShamsi(Date.now(), DAY) ?? '';

/** A Persian day as automatic payments are dated: the milliseconds of its midnight in UTC, as text. */
export const dayToEpoch = (day: string) => shamsiToMiladi(day, 'x');

/** The way back. It reads in UTC too: on a clock west of Greenwich that moment lies in the day before. */
export function epochToDay(epoch: ServerDate): string | undefined {
  const date = new Date(Number(epoch || NaN));
  return Number.isNaN(date.getTime()) ? undefined : miladitoShamsi(date.toISOString().slice(0, 10), DAY);
}
