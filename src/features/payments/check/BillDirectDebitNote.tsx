import { StyleSheet, View } from 'react-native';
import { CustomText, Details, Press, Svg } from '@/components';
import { getMoney } from '@/core/util/money';
import { epochToDay, FIELDS } from '@/features/moneytransfer';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { FontSize } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';
import type { DirectDebitSetup } from '../types';

interface Props {
  setup: DirectDebitSetup;
  /** The bill won't be saved, so the direct debit won't be set up. */
  disabled: boolean;
  onPress: () => void;
}

/** The direct debit that will be set up with the payment. */
export const BillDirectDebitNote = ({ setup, disabled, onPress }: Props) => (
  <Press onPress={onPress} disabled={disabled} style={styles.note}>
    <View style={styles.heading}>
      <Svg name="BillDirectDebit" width={20} height={20} fill={Colors.dark} stroke={Colors.dark} />
      <CustomText textMessage="این قبض بصورت خودکار پرداخت می‌شود." fontSize={FontSize.xSmall} style={styles.words} />
    </View>
    <Details
      titleFlex={3}
      details={[
        { name: FIELDS.money.label, value: getMoney(setup.maxAmount) },
        { name: FIELDS.startDate.label, value: epochToDay(setup.nextInquiry) },
        { name: FIELDS.expiredDate.label, value: epochToDay(setup.expired) },
      ]}
    />
    {disabled && <View style={Common.disabled} />}
  </Press>
);

const styles = StyleSheet.create({
  note: { gap: SPACE_AROUND.small },
  heading: { flexDirection: 'row', alignItems: 'center', gap: SPACE_AROUND.xSmall },
  words: { flexShrink: 1 },
});
