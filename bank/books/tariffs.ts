/*
 * Holds the limits, fees and opening hours of each transfer system and answers questions about
 * them. `feeFor` and `isOpenAt` work on one entry of the table, while `bankDay` needs only a time.
 * Days and hours are reckoned in Tehran time, whatever the server's time zone.
 */
import { TEHRAN_OFFSET_MS } from './clock';
import type { Kind } from './ledger';

/** The transfer systems. */
export type Way = Extract<Kind, 'NORMAL' | 'CARD' | 'PAYA' | 'SATNA' | 'POL'>;

type Wage =
  { percentAmount: number; min?: number; max?: number } | { base: number; stepLevel: number; stepAmount: number };

/** The opening hours. Saturday is day 0. The first and the last minute are included. */
type Window = { days: number[]; from: string; to: string };

export type Tariff = {
  title: string;
  min: number;
  max: number;
  wage?: Wage;
  enabledConditions?: Window[];
  /** From this amount on, the customer must give a reason for the transfer. */
  reasonDescriptionRequired?: number;
};

/**
 * `nextRunOf` tries day after day until `isOpenAt` agrees, so opening hours must include the time
 * at which standing orders run on at least one weekday, or its loop never ends.
 */
export const TARIFFS: Record<Way, Tariff> = {
  NORMAL: { title: 'داخلی', min: 10_000, max: 2_000_000_000 },
  CARD: {
    title: 'کارت به کارت',
    min: 10_000,
    max: 100_000_000,
    wage: { base: 9_000, stepLevel: 10_000_000, stepAmount: 3_200 },
  },
  PAYA: {
    title: 'پایا',
    min: 10_000,
    max: 2_000_000_000,
    wage: { percentAmount: 0.01, min: 3_000, max: 75_000 },
    reasonDescriptionRequired: 100_000_000,
  },
  SATNA: {
    title: 'ساتنا',
    min: 150_000_000,
    max: 2_000_000_000,
    wage: { percentAmount: 0.02, max: 350_000 },
    reasonDescriptionRequired: 150_000_000,
    enabledConditions: [
      { days: [0, 1, 2, 3, 4], from: '07:00', to: '14:30' },
      { days: [5], from: '07:00', to: '13:30' },
    ],
  },
  POL: {
    title: 'پل',
    min: 10_000,
    max: 500_000_000,
    wage: { percentAmount: 0.02, min: 5_000 },
    reasonDescriptionRequired: 0,
  },
};

export function feeFor({ wage }: Tariff, amount: number): number {
  if (!wage) return 0;
  if ('base' in wage) return wage.base + (Math.floor(amount / wage.stepLevel) - 1) * wage.stepAmount;
  // The rate is a percentage, turned into whole hundredths to avoid fractions: 50,000,000 by PAYA
  // gives 50,000,000 * 1 / 10,000 = 5,000.
  const share = Math.floor((amount * Math.round(wage.percentAmount * 100)) / 10_000);
  // PAYA raises a share of 1 to 3,000; SATNA cuts 400,000 to 350,000.
  return Math.min(Math.max(share, wage.min ?? 0), wage.max ?? Infinity);
}

/** A date whose UTC fields show the time in Tehran. */
const inTehran = (time: number) => new Date(time + TEHRAN_OFFSET_MS);

/**
 * `leftToday` compares these strings, so the daily ceiling starts anew at midnight in Tehran.
 */
export const bankDay = (time: number) => inTehran(time).toISOString().slice(0, 10);

export function isOpenAt({ enabledConditions }: Tariff, time: number): boolean {
  // `getUTCDay` gives Saturday as 6, which becomes 0 here.
  const day = (inTehran(time).getUTCDay() + 1) % 7;
  const minute = inTehran(time).toISOString().slice(11, 16);
  // Zero-padded times sort correctly as text. Without opening hours, the system is always open.
  return enabledConditions?.some(({ days, from, to }) => days.includes(day) && from <= minute && minute <= to) ?? true;
}
