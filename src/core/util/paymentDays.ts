import { miladitoShamsi, shamsiToMiladi, type ServerDate } from './dates';

const DAY = 'jYYYY/jM/jD';
const DAY_MS = 24 * 60 * 60_000;

export const todayInShamsi = () => miladitoShamsi(Date.now(), DAY) ?? '';

export function tomorrowInShamsi() {
  const date = new Date();
  return miladitoShamsi(date.setDate(date.getDate() + 1), DAY);
}

/** A Persian day as automatic payments are dated: the milliseconds of its midnight in UTC, as text. */
export const dayToEpoch = (day: string) => shamsiToMiladi(day, 'x');

/** The way back. It reads in UTC too: on a clock west of Greenwich that moment lies in the day before. */
export function epochToDay(epoch: ServerDate): string | undefined {
  const date = new Date(Number(epoch || NaN));
  return Number.isNaN(date.getTime()) ? undefined : miladitoShamsi(date.toISOString().slice(0, 10), DAY);
}

/** For a date that is either a day or a moment: midnight in UTC is a day, and stays that day in every time zone. */
export function keepingItsDay(date: ServerDate): ServerDate {
  const time = Number(date || NaN);
  return time % DAY_MS === 0 ? new Date(time).toJSON()?.slice(0, 10) : date;
}
