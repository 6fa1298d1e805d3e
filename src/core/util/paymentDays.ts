import { miladitoShamsi, shamsiToMiladi, type ServerDate } from './dates';

const DAY = 'jYYYY/jM/jD';
const DAY_MS = 24 * 60 * 60_000;

export const todayInShamsi = () => miladitoShamsi(Date.now(), DAY) ?? '';

export function tomorrowInShamsi() {
  const date = new Date();
  return miladitoShamsi(date.setDate(date.getDate() + 1), DAY);
}

/** A day of the Persian calendar as automatic payments need it: the milliseconds of its midnight in UTC, as text. */
export const dayToEpoch = (day: string) => shamsiToMiladi(day, 'x');

/** The reverse of `dayToEpoch`. It also uses UTC: west of Greenwich that midnight still belongs to the day before. */
export function epochToDay(epoch: ServerDate): string | undefined {
  const date = new Date(Number(epoch || NaN));
  return Number.isNaN(date.getTime()) ? undefined : miladitoShamsi(date.toISOString().slice(0, 10), DAY);
}

/**
 * For dates with or without a time. Midnight in UTC means that there is no time: the day is then the same in every time
 * zone.
 */
export function keepingItsDay(date: ServerDate): ServerDate {
  const time = Number(date || NaN);
  return time % DAY_MS === 0 ? new Date(time).toJSON()?.slice(0, 10) : date;
}
