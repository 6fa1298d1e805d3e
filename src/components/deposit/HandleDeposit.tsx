import type { ListPair } from '@/core/types/common';
import type { Deposit } from '@/core/types/deposit';
import { DepositPicker, type DepositPickerProps } from './DepositPicker';
import { useSelection } from './useSelection';
import { useSources } from './useSources';

export interface HandleDepositProps extends Omit<DepositPickerProps, 'deposit' | 'onChange' | 'sources'> {
  /** Chosen by the screen; the customer's own choice holds until the screen chooses another account. */
  defaultValue?: Partial<Deposit> | null;
  /** When it changes, `defaultValue` is chosen again. */
  accountNumber?: string;
  /** Loads the deposits to choose from; else they are those of `deposits`. */
  getResource?: boolean;
  deposits?: ListPair<Deposit>;
  modalHeaderSubtitle?: string;
  getAccountNumber?: (accountNumber: string, deposit: Deposit) => void;
  clearDeposit?: () => void;
}

/** A `DepositPicker` that remembers the choice itself, from deposits that the screen may have already. */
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
