import type { DataListRow } from '@/components';
import { shamsiToMiladi } from '@/core/util/dates';
import type { IconName } from '@/theme/icons';
import { jalaliDay } from '../statement/days';

export const FILTER_TYPE = { CUSTOM: 'CUSTOM', DATE: 'DATE', INPUT: 'INPUT', SELECTIVE: 'SELECTIVE' } as const;

/** A text, a moment of a day in milliseconds, or names of tags; null for none. */
export type FilterValue = string | number | string[] | null;

export type FilterValues = Record<string, FilterValue>;

export interface FilterField {
  /** Of a CUSTOM field it also chooses the picker: "accountNumber", "destination" or "tagNames". */
  key: string;
  type: keyof typeof FILTER_TYPE;
  label: string;
  /** The subtitle of its picker. */
  description?: string;
  icon?: IconName;
  /** The title of its card. */
  groupBy: string;
  value?: FilterValue;
  options?: readonly (DataListRow & { title: string; value: string })[];
}

export const hasValue = (value: FilterValue | undefined) => (Array.isArray(value) ? value.length > 0 : !!value);

export function shownText({ type, options }: FilterField, value: FilterValue | undefined): string | undefined {
  if (Array.isArray(value)) return value.join(',') || undefined;
  if (!value) return undefined;
  if (type === FILTER_TYPE.DATE) return jalaliDay(value);
  return type === FILTER_TYPE.SELECTIVE ? options?.find((option) => option.value === value)?.title : String(value);
}

/** The cards of a form, in the order of their first fields. */
export const inCards = (fields: readonly FilterField[]) =>
  [...new Set(fields.map(({ groupBy }) => groupBy))].map((title) => ({
    title,
    fields: fields.filter(({ groupBy }) => groupBy === title),
  }));

/** When "2024-03-20" begins on this phone, in milliseconds. */
export function startOfDay(day: string) {
  const [year = 0, month = 1, date = 1] = day.split('-').map(Number);
  return String(new Date(year, month - 1, date).getTime());
}

export function startOfJalaliDay(day: string) {
  const gregorian = shamsiToMiladi(day);
  return gregorian ? startOfDay(gregorian) : null;
}
