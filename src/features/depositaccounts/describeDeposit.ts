import type { DepositDetail } from '@/core/types/deposit';

/**
 * A deposit's type and owner. Only some of the bank's type names begin with the word for "deposit", so it is added to
 * the others.
 */
export function describeDeposit({ accountType, name, family }: DepositDetail) {
  if (!accountType) return undefined;
  const kind = accountType.name ?? '';
  return [!kind.startsWith('سپرده') && 'سپرده', kind, name, family].filter(Boolean).join(' ');
}
