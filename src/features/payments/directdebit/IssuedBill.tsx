import { StyleSheet, View } from 'react-native';
import { DashDivider, Details, GreenTitle, MoneyUnit, Press, Tag } from '@/components';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { FontSize } from '@/theme/fonts';
import { INNER_CARD_SPACE, SPACE_AROUND } from '@/theme/sizes';
import { billIcon } from '../billIcon';
import type { IssuedBillRecord } from '../types';
import { rowsOf, statusOf } from './issuedBills';

export const IssuedBill = ({ bill, onPress }: { bill: IssuedBillRecord; onPress: () => void }) => {
  const status = statusOf(bill);
  return (
    <Press onPress={onPress} style={[Common.cardContainer, styles.card]}>
      <View style={styles.header}>
        <GreenTitle
          title={bill.title ?? ''}
          subtitle={bill.number}
          icon={billIcon(bill.subType) ?? bill.icon ?? 'BillDirectDebit'}
          style={styles.words}
          textStyle={styles.words}
        />
        {bill.amount !== null && bill.amount !== undefined && (
          <MoneyUnit
            money={bill.amount}
            moneyColor={Colors.primary}
            persianWord
            wordFontSize={FontSize.xxSmall}
            containerStyle={styles.amount}
          />
        )}
      </View>
      <DashDivider />
      <Details details={rowsOf(bill)} titleFlex={2.4} />
      {status && (
        <View style={styles.status}>
          <Tag label={status.label} color={status.color} pressable={false} />
        </View>
      )}
    </Press>
  );
};

const styles = StyleSheet.create({
  card: { gap: INNER_CARD_SPACE.medium, paddingBottom: INNER_CARD_SPACE.large },
  header: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SPACE_AROUND.xSmall },
  words: { flexShrink: 1 },
  amount: { flexGrow: 1, flexShrink: 1, flexBasis: 'auto' },
  status: { flexDirection: 'row', justifyContent: 'flex-end' },
});
