import type { DataListRow } from '@/components';
import { miladitoShamsi, shamsiToMiladi } from '@/core/util/dates';
import type { IconName } from '@/theme/icons';
import { jalaliDay } from '../statement/days';

export const FILTER_TYPE = { CUSTOM: 'CUSTOM', DATE: 'DATE', INPUT: 'INPUT', SELECTIVE: 'SELECTIVE' } as const;

/** A string, a time in milliseconds, or a list of tag names; null for none. */
export type FilterValue = string | number | string[] | null;

export type FilterValues = Record<string, FilterValue>;

export interface FilterField {
  /** For a "CUSTOM" field it also determines the picker: "accountNumber", "destination" or "tagNames". */
  key: string;
  type: keyof typeof FILTER_TYPE;
  label: string;
  /** The subtitle of the field's sheet. */
  description?: string;
  icon?: IconName;
  /** The title of the card that the field belongs to. */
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

/** The fields grouped into cards, which are in the order of their first fields. */
export const inCards = (fields: readonly FilterField[]) =>
  [...new Set(fields.map(({ groupBy }) => groupBy))].map((title) => ({
    title,
    fields: fields.filter(({ groupBy }) => groupBy === title),
  }));

/** The start of a day such as "2024-03-20" at the bank, in milliseconds. */
export const startOfDay = (day: string) => miladitoShamsi(day, 'x') ?? null;

export const startOfJalaliDay = (day: string) => startOfDay(shamsiToMiladi(day) ?? '');
