import { getMoney } from '@/core/util/money';
import { isRecord, recordsIn } from '@/core/util/records';
import { checkLimitationByDate, windowsToday } from '@/core/util/timeWindows';
import type { TransferLimits, TransferTypeLimits, Wage } from '../types';

export interface TransferTypeEntry extends TransferTypeLimits {
  /** As the bank spells it: "paya". */
  id: string;
}

export interface TransferOption extends TransferTypeEntry {
  subtitle: string;
  icon: string;
  disable: boolean;
}

export const typesIn = (limits?: TransferLimits): TransferTypeEntry[] =>
  recordsIn(limits?.limitations).flatMap((entry) =>
    Object.entries(entry).flatMap(([id, type]) => (isRecord(type) ? [{ ...type, id }] : [])),
  );

const PERCENT_SCALE = 1e8;

/**
 * A percentage of the amount, rounded down to whole rials. It is calculated with integers: with floating-point numbers,
 * 0.29 % of 3,000,000 would be a rial too low.
 */
const shareOf = (amount: number, percent: number) =>
  Number((BigInt(Math.floor(amount)) * BigInt(Math.round(percent * PERCENT_SCALE))) / BigInt(100 * PERCENT_SCALE));

export function getWage(amount: number, wage?: Wage | null): number {
  const valueOf = (field: keyof Wage) => Number(wage?.[field]) || 0;
  if (valueOf('percentAmount')) {
    const share = shareOf(amount, valueOf('percentAmount'));
    if (share < valueOf('min')) return Math.floor(valueOf('min'));
    return Math.floor(Math.min(share, valueOf('max') || Infinity));
  }
  if (!valueOf('base')) return 0;
  // `base` includes the first step. For an amount below one step the fee is one `stepAmount` lower.
  const steps = valueOf('stepLevel') ? Math.floor(amount / valueOf('stepLevel')) - 1 : 0;
  return Math.max(0, valueOf('base') + steps * valueOf('stepAmount'));
}

/** The transfer type with this id, in upper or lower case. */
export const findType = (id: string, limits?: TransferLimits) =>
  typesIn(limits)
    .filter((type) => type.id.toLowerCase() === id.toLowerCase())
    .pop();

function getDisableTimeMessage(windows: TransferTypeLimits['enabledConditions']): string {
  const window = windowsToday(windows).pop();
  return window
    ? `این سرویس در بازه زمانی ${window.from} تا ${window.to} فعال می باشد.`
    : 'این سرویس امروز غیرفعال می باشد.';
}

const rangeText = ({ min, max }: TransferTypeLimits) =>
  max ? `محدوده تراکنش ${getMoney(min ?? 0)} ریال تا ${getMoney(max)} ریال` : '';

const generateWageText = (type: TransferTypeLimits, fee: number) =>
  [fee ? `کارمزد ${getMoney(fee)} ریال` : 'بدون کارمزد', rangeText(type)].filter(Boolean).join(' | ');

/** Whether this transfer type is available for the amount now, with its fee or the reason why it isn't. */
export function optionFor(type: TransferTypeEntry, amount: number): TransferOption {
  const { id, min, max, wage, enabled, enabledConditions } = type;
  const icon = id.charAt(0).toUpperCase() + id.slice(1).toLowerCase();
  const closed = (subtitle: string) => ({ ...type, icon, subtitle, disable: true });
  if (!checkLimitationByDate(enabledConditions)) return closed(getDisableTimeMessage(enabledConditions));
  if (enabled === false) return closed('این سرویس موقتا غیرفعال است.');
  // Nothing about a fee: there will be one for the amounts that this type takes.
  if (!amount || amount < Number(min ?? 0) || amount > Number(max ?? Infinity)) return closed(rangeText(type));
  return { ...type, icon, subtitle: generateWageText(type, getWage(amount, wage)), disable: false };
}
