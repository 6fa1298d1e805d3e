import { StyleSheet } from 'react-native';
import { CustomText, LocalTag, type TransactionRow } from '@/components';
import { KEY_COLORS } from '@/core/constants/tagColors';
import { Colors } from '@/theme/colors';
import { FontSize, VazirFont } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';
import type { FundRequest, StatementEntry } from './api';

/** By `foStatusId`: confirmed and deleted. Every other status is grey. */
const STATUS_COLORS: Partial<Record<number, string>> = { 2: KEY_COLORS.green, 5: KEY_COLORS.red };

/** A fund's rows carry no key by which their details could be asked for. */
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
      color={STATUS_COLORS[order.foStatusId ?? 0]}
      fontSize={FontSize.xxSmall}
      style={styles.status}
    />
  ),
  leftDescComponent: (
    <CustomText textMessage={`${order.fundUnit ?? 0} واحد`} fontFamily={VazirFont.thin} fontSize={FontSize.xSmall} />
  ),
});

const styles = StyleSheet.create({
  status: { marginStart: SPACE_AROUND.xSmall },
});
