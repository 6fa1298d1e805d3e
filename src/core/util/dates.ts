import { isValidJalaaliDate, toGregorian, toJalaali } from 'jalaali-js';
import { persianNumberToEnglish } from './digits';

/** A date as the bank sends it: an ISO 8601 text, or milliseconds since 1970. */
export type ServerDate = string | number | null | undefined;

interface Reading {
  year: number;
  month: number;
  day: number;
  hour: number;
  minute: number;
  /** Milliseconds since 1970. */
  time: number;
}

export const JALALI_MONTHS = [
  'فروردین',
  'اردیبهشت',
  'خرداد',
  'تیر',
  'مرداد',
  'شهریور',
  'مهر',
  'آبان',
  'آذر',
  'دی',
  'بهمن',
  'اسفند',
] as const;

/** The week begins with Saturday. */
export const WEEKDAYS = ['شنبه', 'یکشنبه', 'دوشنبه', 'سه\u200cشنبه', 'چهارشنبه', 'پنجشنبه', 'جمعه'] as const;

const ISO = /^(\d{4})-(\d\d)-(\d\d)(?:[T ](\d\d):(\d\d)(?::(\d\d)(?:[.,](\d{1,3})\d*)?)?(Z|[+-]\d\d(?::?\d\d)?)?)?$/;

const MINUTE_MS = 60_000;
const HOUR_MS = 60 * MINUTE_MS;
const DAY_MS = 24 * HOUR_MS;

const STANDARD_MS = 3.5 * HOUR_MS;
const SUMMER_MS = 4.5 * HOUR_MS;
const FIRST_SUMMER = Date.UTC(1992, 2, 20);
const LAST_SUMMER = Date.UTC(2022, 8, 22);

/**
 * How far Tehran's clocks are ahead of UTC. The device isn't asked: many older phones still put Iran's clocks forward
 * in summer, which ended in 2022.
 */
function tehranOffset(time: number) {
  if (!(time > FIRST_SUMMER && time < LAST_SUMMER)) return STANDARD_MS;
  const date = new Date(time + STANDARD_MS);
  const { jy, jm, jd } = toJalaali(date.getUTCFullYear(), date.getUTCMonth() + 1, date.getUTCDate());
  // In these two years the clocks weren't changed.
  if (jy === 1385 || jy === 1386) return STANDARD_MS;
  // From the end of 1 Farvardin to the end of 30 Shahrivar, which is at 23:00 in standard time.
  const hour = (jm * 100 + jd) * 100 + date.getUTCHours();
  return hour >= 102_00 && hour < 630_23 ? SUMMER_MS : STANDARD_MS;
}

/** A date whose UTC fields show the time in Tehran. */
export const inTehran = (time: number) => new Date(time + tehranOffset(time));

/**
 * An instant as the bank's calendar and clock show it, wherever the device is: the same transaction has the same day
 * and time in a list, on its receipt and in the bank's SMS.
 */
function onBankClock(time: number): Reading {
  const date = inTehran(time);
  return {
    year: date.getUTCFullYear(),
    month: date.getUTCMonth() + 1,
    day: date.getUTCDate(),
    hour: date.getUTCHours(),
    minute: date.getUTCMinutes(),
    time,
  };
}

function offsetInMinutes(zone: string) {
  const [hours = 0, minutes = 0] = (zone.match(/\d\d/g) ?? []).map(Number);
  return (zone.startsWith('-') ? -1 : 1) * (hours * 60 + minutes);
}

/**
 * Doesn't use `Date` to read the text: JavaScript engines disagree about texts without a time zone, and some reject
 * "+0330".
 */
function readText(text: string): Reading | undefined {
  if (/^\d{9,}$/.test(text)) return onBankClock(Number(text));
  const parts = ISO.exec(text);
  if (!parts) return undefined;
  const [year = 0, month = 0, day = 0, hour = 0, minute = 0, second = 0] = parts
    .slice(1, 7)
    .map((part) => Number(part ?? 0));
  const milliseconds = Number((parts[7] ?? '').padEnd(3, '0'));
  const calendar = new Date(Date.UTC(year, month - 1, day));
  if (calendar.getUTCFullYear() !== year || calendar.getUTCDate() !== day) return undefined;

  const written = Date.UTC(year, month - 1, day, hour, minute, second, milliseconds);
  const zone = parts[8];
  if (zone) return onBankClock(written - offsetInMinutes(zone) * MINUTE_MS);
  // Without a time zone the text is a date and time in Tehran, and is shown unchanged.
  return { year, month, day, hour, minute, time: written - tehranOffset(written - 4 * HOUR_MS) };
}

function read(date: ServerDate): Reading | undefined {
  if (!date) return undefined;
  const reading = typeof date === 'number' ? onBankClock(date) : readText(date);
  // Other years are placeholders, not real dates, and the Persian calendar isn't defined for all of them.
  return reading && reading.year >= 1000 && reading.year < 3000 ? reading : undefined;
}

const two = (number: number) => String(number).padStart(2, '0');

const weekday = ({ year, month, day }: Reading) =>
  WEEKDAYS[(new Date(Date.UTC(year, month - 1, day)).getUTCDay() + 1) % 7] ?? '';

function write(reading: Reading, format: string): string {
  const { year, month, day, hour, minute, time } = reading;
  const { jy, jm, jd } = toJalaali(year, month, day);
  const fields: Record<string, string | number | undefined> = {
    jYYYY: jy,
    jMMMM: JALALI_MONTHS[jm - 1],
    jMM: two(jm),
    jM: jm,
    jDD: two(jd),
    jD: jd,
    YYYY: year,
    MM: two(month),
    M: month,
    DD: two(day),
    D: day,
    dddd: weekday(reading),
    ddd: weekday(reading),
    HH: two(hour),
    mm: two(minute),
    x: time,
  };
  return format.replace(/jMMMM|j?YYYY|j?MM?|j?DD?|d{3,4}|HH|mm|x/g, (field) => String(fields[field]));
}

/**
 * A date of the bank as its own calendar and clock show it. Fields with a "j" are Persian: "dddd jD jMMMM jYYYY".
 * Undefined without a valid date.
 */
export function miladitoShamsi(date: ServerDate, format: string): string | undefined {
  const reading = read(date);
  return reading && write(reading, format);
}

/**
 * The Gregorian date of a day in the Persian calendar, "1403/1/1". The format "x" gives its midnight in UTC. Undefined
 * for a day that doesn't exist.
 */
export function shamsiToMiladi(date: string, format = 'YYYY-MM-DD'): string | undefined {
  const parts = /^\s*(\d{4})[/-](\d{1,2})[/-](\d{1,2})(?!\d)/.exec(persianNumberToEnglish(date));
  const [jy = 0, jm = 0, jd = 0] = parts?.slice(1).map(Number) ?? [];
  if (!isValidJalaaliDate(jy, jm, jd)) return undefined;
  const { gy, gm, gd } = toGregorian(jy, jm, jd);
  return write({ year: gy, month: gm, day: gd, hour: 0, minute: 0, time: Date.UTC(gy, gm - 1, gd) }, format);
}

const SPANS = [
  [365 * DAY_MS, 'سال'],
  [(365 / 12) * DAY_MS, 'ماه'],
  [DAY_MS, 'روز'],
  [HOUR_MS, 'ساعت'],
  [MINUTE_MS, 'دقیقه'],
] as const;

/** "3 ساعت پیش". What has happened is past, also on a phone whose clock is behind the bank's. */
export function fromNow(date: ServerDate): string | undefined {
  const reading = read(date);
  if (!reading) return undefined;
  const passed = Math.max(0, Date.now() - reading.time);
  const [length, name] = SPANS.find(([span]) => passed >= span) ?? [];
  if (!length) return 'چند ثانیه پیش';
  const count = Math.floor(passed / length);
  return `${count === 1 ? 'یک' : count} ${name} پیش`;
}
