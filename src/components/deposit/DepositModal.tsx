/*
 * Loads the customer's deposits and offers them in a sheet without a field. The screen gets the
 * sheet's handle through `getModalRef`, opens it with that, and is given the picked deposit.
 */
import type { SheetHandle } from '@/components/sheet/types';
import type { Id } from '@/core/types/common';
import type { Deposit } from '@/core/types/deposit';
import { DepositSheet } from './DepositSheet';
import { useSources } from './useSources';

interface Props {
  title?: string;
  subtitle?: string;
  getModalRef?: (handle: SheetHandle) => void;
  /**
   * Called before the sheet is dismissed.
   */
  getModalValue?: (accountNumber: string, id: Id, deposit: Deposit) => void;
  /**
   * Called after the sheet has been told to dismiss itself, so it only has to do what else the
   * screen needs.
   */
  closeModal?: () => void;
}

/** A sheet with the deposits, which the screen opens itself, and acts on at once. */
export const DepositModal = ({
  title = 'سپرده واریز جایزه',
  subtitle,
  getModalRef,
  getModalValue,
  closeModal,
}: Props) => (
  <DepositSheet
    title={title}
    subtitle={subtitle}
    sources={useSources()}
    onPick={(deposit) => getModalValue?.(deposit.accountNumber, deposit.id, deposit)}
    final
    onCancel={closeModal}
    getRef={getModalRef}
  />
);
