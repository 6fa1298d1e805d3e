import { StyleSheet, View } from 'react-native';
import { CustomText, Details, MoneyUnit, Tag, TitledSheet, type SheetRef } from '@/components';
import { useAppSelector } from '@/core/statestore/store';
import { stateOf } from '@/core/util/outcome';
import { recordsIn } from '@/core/util/records';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { ROUND, SPACE_AROUND } from '@/theme/sizes';
import type { IssuedBillRecord, PaymentAttempt } from '../types';
import { longDay } from './issuedBills';

const BillTransactions = ({ transactionDate, amount, failedReason, status }: PaymentAttempt) => {
  const state = stateOf(status);
  const color = useAppSelector(({ tags }) => (tags.tagColorsObj[state.colorKey] ?? tags.tagColorsObj.GRAY)?.code);
  return (
    <View style={styles.attempt}>
      <View style={styles.line}>
        <Details direction="column" details={[{ name: 'تاریخ', value: longDay(transactionDate) }]} />
        {!!amount && <MoneyUnit money={amount} persianWord />}
      </View>
      <View style={styles.line}>
        <CustomText
          textMessage={failedReason ?? ''}
          color={Colors.danger}
          fontSize={FontSize.xSmall}
          style={styles.reason}
        />
        <Tag label={state.title} icon={state.icon} color={color} pressable={false} />
      </View>
    </View>
  );
};

interface Props {
  ref: SheetRef;
  bill: IssuedBillRecord | undefined;
}

/** Every attempt to pay the bill of one period. */
export const PaymentModalComponent = ({ ref, bill }: Props) => {
  const payments = recordsIn(bill?.payments);
  return (
    <TitledSheet ref={ref} title={bill?.title} subtitle="تراکنش‌ها" snapPoints={['60%', '90%']}>
      {payments.map(({ transaction }, index) => (
        <BillTransactions key={index} {...transaction} />
      ))}
      {payments.length === 0 && (
        <CustomText textMessage="تراکنشی برای نمایش وجود ندارد." color={Colors.lightDark} style={styles.none} />
      )}
    </TitledSheet>
  );
};

const styles = StyleSheet.create({
  attempt: {
    padding: SPACE_AROUND.medium,
    gap: SPACE_AROUND.small,
    borderRadius: ROUND.medium,
    backgroundColor: Colors.background,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: SPACE_AROUND.small },
  reason: { flex: 1 },
  none: { alignSelf: 'center', marginTop: SPACE_AROUND.large },
});
