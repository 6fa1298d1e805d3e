import { bindActions } from '@/components';
import type { DepositDetail } from '@/core/types/deposit';
import { BLOCK_DEPOSIT, DEPOSIT_ACTIONS } from '../actionTables';
import { DEPOSIT_STATUS } from '../types';

/** The kind of deposit that can't be closed in the app. */
const NEVER_CLOSED = '045';

/** What stands between a press on "close" and the closing. A blocked sum that the bank doesn't tell counts as one. */
export function closingStep({ accountType, blockBalance, currentBalance }: DepositDetail) {
  if (accountType?.code === NEVER_CLOSED) return 'refuse';
  if (Number(blockBalance) !== 0) return 'releaseBlocks';
  const balance = Number(currentBalance ?? NaN);
  if (balance === 0) return 'confirm';
  return balance > 0 ? 'chooseTarget' : 'refuse';
}

type Action = (typeof DEPOSIT_ACTIONS | typeof BLOCK_DEPOSIT)[number]['action'];

/** The action bar. In a status that the app doesn't know, numbers can be copied and nothing else be done. */
export function handleActionsBasedOnStatus(deposit: DepositDetail, handlers: Partial<Record<Action, () => void>>) {
  if (deposit.status === DEPOSIT_STATUS.blocked) return bindActions(BLOCK_DEPOSIT, handlers);
  if (deposit.status !== DEPOSIT_STATUS.active) return bindActions(DEPOSIT_ACTIONS, {});
  return bindActions(DEPOSIT_ACTIONS, handlers, {
    transferFrom: !deposit.withdrawable,
    close: deposit.accountType?.code === NEVER_CLOSED,
  });
}
