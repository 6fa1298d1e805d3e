import { miladitoShamsi, shamsiToMiladi, type ServerDate } from './dates';

const DAY = 'jYYYY/jM/jD';
const DAY_MS = 24 * 60 * 60_000;

export const todayInShamsi = () => miladitoShamsi(Date.now(), DAY) ?? '';

export const tomorrowInShamsi = () => miladitoShamsi(Date.now() + DAY_MS, DAY);

/** A day of the Persian calendar as automatic payments need it: the milliseconds of its midnight in UTC, as text. */
export const dayToEpoch = (day: string) => shamsiToMiladi(day, 'x');

/** The reverse of `dayToEpoch`: when it is midnight in UTC, it is the same day in Tehran. */
export const epochToDay = (epoch: ServerDate) => miladitoShamsi(epoch, DAY);
