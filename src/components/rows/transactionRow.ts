import type { ReactNode } from 'react';
import { PERMISSION_KEYS } from '@/core/constants/permissions';
import { TRANSFER_TYPE } from '@/core/constants/transfers';
import type { RouteParams } from '@/core/navigation/routeNames';
import type { StatementRow } from '@/core/types/transaction';
import { mayBeDone, type Permissions } from '@/core/util/permissions';
import { haveEllipsizeEffect } from '@/core/util/texts';
import type { IconName } from '@/theme/icons';

type Amounts = 'transactionAmountDebit' | 'transactionAmountCredit';

/** A transaction, or what a screen shows like one: an invoice, a scheduled transfer. */
export interface TransactionRow extends Omit<StatementRow, Amounts> {
  transactionAmountDebit?: number | null;
  transactionAmountCredit?: number | null;
  /** Shown in place of the arrow for incoming or outgoing money. */
  icon?: IconName;
  iconColor?: string;
  /** What a screen reader says for that icon. */
  iconLabel?: string;
  /** True for a payment that isn't repeated. Otherwise a row with its own icon is marked as a repeated one. */
  oneTime?: boolean;
  titleComponent?: ReactNode;
  /** Rendered in place of the remaining balance, if there is none. */
  leftDescComponent?: ReactNode;
}

/** Whether money went out. */
export const isDebit = ({ transactionAmountDebit: debit, transactionAmountCredit: credit }: TransactionRow) =>
  typeof debit === 'number' ? debit !== 0 : !(credit && credit > 0);

const GIFTS: readonly (string | undefined)[] = [
  TRANSFER_TYPE.presentSend,
  TRANSFER_TYPE.presentReceived,
  TRANSFER_TYPE.presentSendRollBack,
  TRANSFER_TYPE.presentReceiveRollBack,
];

export const isGiftCode = (code?: string) => GIFTS.includes(code);

export const isGift = ({ tavoroTransaction }: TransactionRow) => isGiftCode(tavoroTransaction?.type);

/** Removes the code that the bank puts before the description for its own use: "A" and a number. */
const withoutCode = (text: string) => {
  const code = text.slice(1, 5);
  return Number.isNaN(parseInt(code, 10)) ? text : text.replace(`A${code}`, '');
};

export const descriptionOf = (
  { isTavoro, tavoroTransaction: transfer, extraInformation }: TransactionRow,
  limit: number,
) =>
  haveEllipsizeEffect(
    isTavoro ? transfer?.userDescription || transfer?.extraDescription : withoutCode(extraInformation ?? ''),
    limit,
  );

const WITHOUT_DETAILS: readonly (string | undefined)[] = [
  TRANSFER_TYPE.package,
  TRANSFER_TYPE.selvaneLoan,
  TRANSFER_TYPE.purchaseDigitalRial,
];

/** Whether the transaction's details can be opened. */
export const hasDetails = ({ isTavoro, tavoroTransaction, hasDetail }: TransactionRow, permissions: Permissions) =>
  hasDetail !== false &&
  !WITHOUT_DETAILS.includes(tavoroTransaction?.type) &&
  (isTavoro === true || mayBeDone(PERMISSION_KEYS.SUPPLEMENTARY_BILL, permissions));

/** The parameters for the page with the details. */
export const detailsOf = (row: TransactionRow): RouteParams['transactionDetails'] => {
  const { balance, isTavoro, tavoroTransaction, transactionDate, accountNumber, additionalParams, type } = row;
  const { referenceKey, status } = isTavoro
    ? { ...tavoroTransaction, referenceKey: tavoroTransaction?.receiptReference }
    : row;
  return {
    balance,
    referenceKey,
    status,
    title: type?.desc,
    isTavoro,
    transactionDate,
    accountNumber,
    code: type?.code,
    additionalParams,
  };
};
