import { jalaaliMonthLength } from 'jalaali-js';
import { JALALI_MONTHS, miladitoShamsi, shamsiToMiladi, WEEKDAYS } from '@/core/util/dates';

// Days, months and years of the Persian calendar are strings: "1402/01/05", "1402/01" and "1402". Sorted as text they
// are in the order of time, and the text of a day begins with that of its month.

const YEAR = 4;
const MONTH = 7;

const two = (number: number) => String(number).padStart(2, '0');

export const yearOf = (date: string) => date.slice(0, YEAR);
export const monthOf = (date: string) => date.slice(0, MONTH);

/** Reads "1402/1/5" and "1402-01-05" as "1402/01/05"; undefined if the text isn't a date. */
export const readDay = (text: string | null | undefined) => (text ? shamsiToMiladi(text, 'jYYYY/jMM/jDD') : undefined);

export const today = () => miladitoShamsi(Date.now(), 'jYYYY/jMM/jDD') ?? '';

/** Whether any part of a day, a month or a year lies between two days. */
export const isWithin = (span: string, first: string | undefined, last: string | undefined) =>
  (!first || span >= first.slice(0, span.length)) && (!last || span <= last.slice(0, span.length));

/** The month itself, or the nearest one that has selectable days. */
export const nearestMonth = (month: string, first: string | undefined, last: string | undefined) => {
  if (first && month < monthOf(first)) return monthOf(first);
  return last && month > monthOf(last) ? monthOf(last) : month;
};

export const monthName = (month: string) =>
  `${JALALI_MONTHS[Number(month.slice(YEAR + 1, MONTH)) - 1]} ${yearOf(month)}`;

/** The month that is `count` months after `month`. */
export const laterMonth = (month: string, count: number) => {
  const months = Number(yearOf(month)) * 12 + Number(month.slice(YEAR + 1)) - 1 + count;
  return `${Math.floor(months / 12)}/${two((months % 12) + 1)}`;
};

export const monthsOf = (year: string) =>
  JALALI_MONTHS.map((name, index) => ({ name, month: `${year}/${two(index + 1)}` }));

/** The days of a month, each with its column in the week: 0 for Saturday. */
export const daysOf = (month: string) => {
  const length = jalaaliMonthLength(Number(yearOf(month)), Number(month.slice(YEAR + 1)));
  const first = WEEKDAYS.findIndex((name) => name === shamsiToMiladi(`${month}/01`, 'dddd'));
  return Array.from({ length }, (_, index) => ({
    day: `${month}/${two(index + 1)}`,
    weekday: (first + index) % WEEKDAYS.length,
  }));
};

/** The number of years on one page. */
export const YEARS = 30;

/**
 * The years on the page that shows `year`. The pages are aligned so that the last one ends with the last selectable
 * year or, without a last one, the first begins with the first.
 */
export const yearsAround = (year: number, first: string | undefined, last: string | undefined) => {
  const edge = last ? Number(yearOf(last)) + 1 : first ? Number(yearOf(first)) : 0;
  const start = edge + Math.floor((year - edge) / YEARS) * YEARS;
  return Array.from({ length: YEARS }, (_, index) => String(start + index));
};
