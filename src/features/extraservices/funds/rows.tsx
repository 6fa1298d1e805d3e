import { StyleSheet } from 'react-native';
import { CustomText, LocalTag, type TransactionRow } from '@/components';
import { KEY_COLORS } from '@/core/constants/tagColors';
import { Colors } from '@/theme/colors';
import { FontSize, SmallPrint } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';
import type { FundRequest, StatementEntry } from './api';

/** By `foStatusId`. The tag shows the status name that the bank sends, in grey if there is no colour here. */
const FundStatusCodeName: Partial<Record<number, { name: string; color?: string }>> = {
  0: { name: 'پیش نویس' },
  1: { name: 'انتظار تایید' },
  2: { name: 'تایید', color: KEY_COLORS.green },
  3: { name: 'رد سیستم' },
  4: { name: 'تست' },
  5: { name: 'حذف', color: KEY_COLORS.red },
  7: { name: 'رد مدیر' },
};

/** The rows of a fund have no id by which details could be loaded. */
const WITHOUT_DETAILS = { isTavoro: false, hasDetail: false };

export const statementRow = (entry: StatementEntry): TransactionRow => ({
  ...WITHOUT_DETAILS,
  type: { desc: entry.transactionType },
  extraInformation: entry.comments,
  transactionAmountCredit: entry.creditAmount,
  transactionAmountDebit: entry.debitAmount,
  transactionDate: entry.transactionDate,
});

export const requestRow = ({ isPurchase, orderAmount, ...order }: FundRequest): TransactionRow => ({
  ...WITHOUT_DETAILS,
  type: { desc: order.orderTypeName },
  extraInformation: `شماره سفارش: ${order.fundOrderId ?? ''}`,
  transactionAmountDebit: isPurchase ? orderAmount : 0,
  transactionAmountCredit: isPurchase ? 0 : orderAmount,
  transactionDate: order.orderDate,
  icon: isPurchase ? 'issueInvestment' : 'investmentRevoke',
  iconColor: isPurchase ? Colors.gold : Colors.lightDark,
  oneTime: true,
  titleComponent: !!order.foStatusName && (
    <LocalTag
      label={order.foStatusName}
      color={FundStatusCodeName[order.foStatusId ?? 0]?.color}
      fontSize={FontSize.xxSmall}
      style={styles.status}
    />
  ),
  leftDescComponent: <CustomText {...SmallPrint} textMessage={`${order.fundUnit ?? 0} واحد`} />,
});

const styles = StyleSheet.create({
  status: { marginStart: SPACE_AROUND.xSmall },
});
