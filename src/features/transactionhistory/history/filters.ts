/*
 * Defines the fields of the history's filter and the pure functions that merge, check and describe
 * its values. `applied` builds the filter, `endsBeforeItBegins` then checks its dates, and
 * `createFilteringMessage` puts it into words.
 */
import { miladitoShamsi } from '@/core/util/dates';
import { FILTER_TYPE, hasValue, shownText, startOfDay, type FilterField, type FilterValues } from '../filter/fields';
import { rangeOf, type Day } from '../statement/days';

const { CUSTOM, DATE } = FILTER_TYPE;
const ENDS = { type: CUSTOM, groupBy: 'مبدأ و مقصد', icon: 'Deposit' } as const;
const SPAN = { type: DATE, groupBy: 'بازه زمانی تراکنش‌ها', icon: 'Calender' } as const;

export const FILTER_DATA: readonly FilterField[] = [
  { ...ENDS, key: 'accountNumber', label: 'مبدأ', description: 'مبدأ خود را انتخاب کنید.' },
  { ...ENDS, key: 'destination', label: 'مقصد', description: 'مقصد خود را انتخاب کنید.' },
  {
    key: 'tagNames',
    type: CUSTOM,
    label: 'برچسب‌ها',
    description: 'از لیست برچسب‌ها انتخاب کنید.',
    groupBy: 'انتخاب برچسب‌ها',
    icon: 'Deposit',
  },
  { ...SPAN, key: 'from', label: 'از تاریخ', description: 'تاریخ شروع را انتخاب کنید.' },
  { ...SPAN, key: 'to', label: 'تا تاریخ', description: 'تاریخ پایان را انتخاب کنید.' },
];

/** The filter after `values` were applied. Empty values are left out, and the last day is included until its end. */
export function applied(filter: FilterValues, values: FilterValues): FilterValues {
  // New values win over old ones, and null, an empty string or an empty list removes its key. A
  // filter without keys therefore means that nothing is filtered.
  const next = Object.fromEntries(Object.entries({ ...filter, ...values }).filter(([, value]) => hasValue(value)));
  // Reducing the end to its day first makes repeated calls give the same result. Without an end
  // there is no day, and `next` is returned unchanged.
  const lastDay = miladitoShamsi(Number(next.to), 'YYYY-MM-DD');
  return lastDay ? { ...next, to: Number(miladitoShamsi(`${lastDay}T23:59:59`, 'x')) } : next;
}

/**
 * A missing end or start leaves the range open, which is accepted. `Number` is needed because
 * times may be strings or numbers.
 */
export const endsBeforeItBegins = ({ from, to }: FilterValues) => !!from && !!to && Number(from) >= Number(to);

/** The dates of the first and last day in a list, as values for the form's two date fields. */
export function loadedRange(days: readonly Day<unknown>[]): FilterValues {
  const range = rangeOf(days);
  return range ? { from: startOfDay(range.oldest), to: startOfDay(range.newest) } : {};
}

/**
 * The sort is stable and works on a copy: from, to, accountNumber, destination, tagNames.
 */
const DATES_FIRST = [...FILTER_DATA].sort((a, b) => Number(b.type === DATE) - Number(a.type === DATE));

export const createFilteringMessage = (values: FilterValues) =>
  DATES_FIRST.flatMap((field) => {
    const text = shownText(field, values[field.key]);
    // `flatMap` drops the empty list, so a field without text leaves no extra space.
    return text ? `${field.label}${field.type === DATE ? ' ' : ': '}${text}` : [];
  }).join(' ');
