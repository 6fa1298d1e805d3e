import type { DepositDetail } from '@/core/types/deposit';

/** Its kind and its owner. The bank names some kinds with the word for a deposit, and some without. */
export function describeDeposit({ accountType, name, family }: DepositDetail) {
  if (!accountType) return undefined;
  const kind = accountType.name ?? '';
  return [!kind.startsWith('سپرده') && 'سپرده', kind, name, family].filter(Boolean).join(' ');
}
