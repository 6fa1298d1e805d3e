/*
 * Turns the bank's bill entries into the rows of the shared transaction list and loads them page
 * by page. `useBill` gives `useDays` a page loader and a function that identifies a row; each
 * loaded entry passes through `rowOf` on the way.
 */
import { useCallback } from 'react';
import { CustomText, type TransactionRow } from '@/components';
import { recordsIn } from '@/core/util/records';
import { useDays } from '@/features/transactionhistory';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { DigitalRialApi } from '../api';
import type { BillEntry } from '../types';

/** Every entry that isn't a withdrawal counts as income. */
const calculateAmountType = ({ billType, type, amount }: BillEntry) =>
  (billType ?? type) === 'WITHDRAW'
    ? { transactionAmountDebit: amount, transactionAmountCredit: 0 }
    : { transactionAmountDebit: 0, transactionAmountCredit: amount };

/**
 * The amount lands in exactly one column: a "WITHDRAW" of 500 gives a debit of 500 and a credit of
 * 0. The balance is null, since an entry doesn't carry one.
 */
export function rowOf(entry: BillEntry): TransactionRow {
  const { transactionDate, transactionDesc, transactionName, trxReference, hasDetail, sourceWallet, destWallet } =
    entry;
  return {
    ...calculateAmountType(entry),
    transactionDate,
    type: { desc: transactionDesc },
    additionalParams: { digitalRialTrx: trxReference },
    tavoroTransaction: { type: transactionName },
    balance: null,
    referenceKey: trxReference,
    hasDetail,
    extraInformation: destWallet?.walletNo ? `مقصد: ${destWallet.walletNo}` : '',
    leftDescComponent: sourceWallet?.walletNo ? (
      <CustomText
        textMessage={`مبدا: ${sourceWallet.walletNo}`}
        color={Colors.lightDark}
        thin
        fontSize={FontSize.xxSmall}
      />
    ) : null,
  };
}

/** A purchase and its refund may have the same reference, but one is a debit and the other a credit. */
const identityOf = ({ referenceKey, transactionDate, transactionAmountDebit }: TransactionRow) =>
  referenceKey && `${referenceKey} ${transactionDate} ${transactionAmountDebit}`;

/** The transactions of a wallet, loaded page by page. */
export function useBill(walletId: string) {
  // The function keeps its identity until the wallet changes. A new one is what tells `useDays`
  // that the list belongs to another wallet.
  const loadPage = useCallback(
    async (page: number) => {
      const { data } = await DigitalRialApi.getDigitalRialBill({ page, walletId });
      return { transactions: recordsIn(data.content).map(rowOf), hasMoreData: data.hasMoreData };
    },
    [walletId],
  );
  // Pages are counted from 0. With a reference R and a time T, a purchase of 500 is identified as
  // "R T 500" and its refund as "R T 0", so both stay in the list. A row without a reference gets
  // no identity.
  return useDays(loadPage, 0, identityOf);
}
