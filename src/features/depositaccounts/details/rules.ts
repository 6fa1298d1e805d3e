import { bindActions } from '@/components';
import type { DepositDetail } from '@/core/types/deposit';
import { BLOCK_DEPOSIT, DEPOSIT_ACTIONS } from '../actionTables';
import { DEPOSIT_STATUS } from '../types';

/** The type of deposit that can't be closed in the app. */
const NEVER_CLOSED = '045';

/** The next step after a press on "close". If the blocked sum is missing, a part of the deposit may be blocked. */
export function closingStep({ accountType, blockBalance, currentBalance }: DepositDetail) {
  if (accountType?.code === NEVER_CLOSED) return 'refuse';
  if (Number(blockBalance ?? NaN) !== 0) return 'releaseBlocks';
  const balance = Number(currentBalance ?? NaN);
  if (balance === 0) return 'confirm';
  return balance > 0 ? 'chooseTarget' : 'refuse';
}

type Action = (typeof DEPOSIT_ACTIONS | typeof BLOCK_DEPOSIT)[number]['action'];

/** The action bar. If the app doesn't know the deposit's status, only its numbers can be copied. */
export function handleActionsBasedOnStatus(deposit: DepositDetail, handlers: Partial<Record<Action, () => void>>) {
  if (deposit.status === DEPOSIT_STATUS.blocked) return bindActions(BLOCK_DEPOSIT, handlers);
  if (deposit.status !== DEPOSIT_STATUS.active) return bindActions(DEPOSIT_ACTIONS, {});
  return bindActions(DEPOSIT_ACTIONS, handlers, {
    transferFrom: !deposit.withdrawable,
    close: deposit.accountType?.code === NEVER_CLOSED,
  });
}
