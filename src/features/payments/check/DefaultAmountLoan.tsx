import { StyleSheet, View } from 'react-native';
import { AmountField, DashDivider, SwitchButton } from '@/components';
import { Common } from '@/theme/common';
import { INNER_CARD_SPACE, SPACE_AROUND } from '@/theme/sizes';
import type { Rials } from '../types';

interface Props {
  /** Digits. Undefined while the switch is off, empty until something is typed. */
  amount: string | undefined;
  payableAmount?: Rials | null;
  onChange: (amount: string | undefined) => void;
}

/** Lets the customer pay another amount than that of the instalment. */
export const DefaultAmountLoan = ({ amount, payableAmount, onChange }: Props) => (
  <View style={[Common.cardContainer, styles.card]}>
    <SwitchButton
      description="پرداخت با مبلغ دلخواه"
      isEnabled={amount !== undefined}
      setIsEnabled={(isOn) => onChange(isOn ? '' : undefined)}
    />
    {amount !== undefined && (
      <View style={styles.input}>
        <DashDivider />
        <AmountField
          label="مبلغ دلخواه (ریال)"
          description="مبلغ مورد نظر جهت پرداخت قسط را وارد کنید."
          amount={amount}
          onChange={onChange}
          max={payableAmount || payableAmount === 0 ? Number(payableAmount) : undefined}
        />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  card: { marginTop: SPACE_AROUND.medium, paddingTop: INNER_CARD_SPACE.xSmall },
  input: { gap: SPACE_AROUND.medium, paddingVertical: INNER_CARD_SPACE.xSmall },
});
