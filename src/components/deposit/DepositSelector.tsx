/*
 * Adapts `HandleDeposit` to other prop names and makes it load the deposits itself. The remaining
 * props go through unchanged.
 */
import type { Deposit } from '@/core/types/deposit';
import { HandleDeposit, type HandleDepositProps } from './HandleDeposit';

/**
 * The left-out props are those set below under another name or fixed, and `deposits`, since the
 * list is loaded here.
 */
interface Props extends Omit<
  HandleDepositProps,
  'getResource' | 'deposits' | 'sheetTitle' | 'modalHeaderSubtitle' | 'getAccountNumber' | 'onOpen'
> {
  modalTitle?: string;
  modalSubtitle?: string;
  /**
   * Not called when the field is cleared; `clearDeposit` is for that.
   */
  onDepositSelect?: (deposit: Deposit) => void;
  onDepositInputPress?: () => void;
}

/** A `DepositPicker` that remembers the choice itself. */
export const DepositSelector = ({
  modalTitle,
  modalSubtitle,
  onDepositSelect,
  onDepositInputPress,
  ...picker
}: Props) => (
  <HandleDeposit
    {...picker}
    getResource
    sheetTitle={modalTitle}
    modalHeaderSubtitle={modalSubtitle}
    getAccountNumber={(_number, deposit) => onDepositSelect?.(deposit)}
    onOpen={onDepositInputPress}
  />
);
