import type { SourceType } from '@/core/net/transferCalls';
import type { ListPair } from '@/core/types/common';
import type { Deposit } from '@/core/types/deposit';
import { DepositPicker, type DepositPickerProps } from './DepositPicker';
import { useSources } from './useSources';

interface Props extends DepositPickerProps {
  /** Loads the deposits to choose from; else they are those of `deposits`. */
  getResource?: boolean;
  sourceType?: SourceType;
  deposits?: ListPair<Deposit>;
  modalHeaderSubtitle?: string;
  getAccountNumber?: (accountNumber: string, deposit: Deposit) => void;
}

/** Lets the customer choose one of the deposits that the screen may have already. */
export const HandleDeposit = ({
  getResource = false,
  sourceType,
  deposits,
  modalHeaderSubtitle,
  getAccountNumber,
  ...picker
}: Props) => {
  const loaded = useSources(sourceType, getResource);
  return (
    <DepositPicker
      {...picker}
      sources={{ ...loaded, deposits: loaded.deposits ?? deposits }}
      modalSubtitle={modalHeaderSubtitle}
      onPick={(deposit) => getAccountNumber?.(deposit.accountNumber, deposit)}
    />
  );
};
