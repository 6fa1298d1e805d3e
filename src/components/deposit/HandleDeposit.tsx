import type { ListPair } from '@/core/types/common';
import type { Deposit } from '@/core/types/deposit';
import { DepositPicker, type DepositPickerProps } from './DepositPicker';
import { useSelection } from './useSelection';
import { useSources } from './useSources';

export interface HandleDepositProps extends Omit<DepositPickerProps, 'deposit' | 'onChange' | 'sources'> {
  /** The screen's choice. The customer's own choice replaces it until the screen passes another account. */
  defaultValue?: Partial<Deposit> | null;
  /** When it changes, `defaultValue` is chosen again. */
  accountNumber?: string;
  /** Loads the deposits; otherwise those in `deposits` are offered. */
  getResource?: boolean;
  deposits?: ListPair<Deposit>;
  modalHeaderSubtitle?: string;
  getAccountNumber?: (accountNumber: string, deposit: Deposit) => void;
  clearDeposit?: () => void;
}

/**
 * A `DepositPicker` that keeps the selection in its own state. The screen can pass deposits that it has already loaded.
 */
export const HandleDeposit = ({
  defaultValue = {},
  accountNumber,
  getResource = false,
  sourceType,
  deposits,
  modalHeaderSubtitle,
  getAccountNumber,
  clearDeposit,
  ...picker
}: HandleDepositProps) => {
  const loaded = useSources(sourceType, getResource);
  const [selected, select] = useSelection(defaultValue, accountNumber);
  const choose = (deposit?: Deposit) => {
    select(deposit ?? null);
    if (deposit) getAccountNumber?.(deposit.accountNumber, deposit);
    else clearDeposit?.();
  };
  return (
    <DepositPicker
      {...picker}
      deposit={selected}
      onChange={choose}
      sources={{ ...loaded, deposits: loaded.deposits ?? deposits }}
      sheetSubtitle={modalHeaderSubtitle}
    />
  );
};
