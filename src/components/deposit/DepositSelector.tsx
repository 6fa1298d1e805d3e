import type { SourceType } from '@/core/net/transferCalls';
import type { Deposit } from '@/core/types/deposit';
import { DepositPicker, type DepositPickerProps } from './DepositPicker';
import { useSources } from './useSources';

interface Props extends DepositPickerProps {
  sourceType?: SourceType;
  accountNumber?: string;
  modalTitle?: string;
  modalSubtitle?: string;
  onDepositSelect?: (deposit: Deposit) => void;
  onDepositInputPress?: () => void;
}

/** Lets the customer choose one of the deposits that the bank offers for `sourceType`. */
export const DepositSelector = ({ sourceType, onDepositSelect, onDepositInputPress, ...picker }: Props) => (
  <DepositPicker {...picker} sources={useSources(sourceType)} onPick={onDepositSelect} onOpen={onDepositInputPress} />
);
