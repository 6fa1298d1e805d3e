import { StyleSheet, View } from 'react-native';
import { CommonInput, DashDivider, SwitchButton } from '@/components';
import { MONEY_MASK } from '@/core/constants/inputs';
import { numberIn, numberWithCommas } from '@/core/util/money';
import { Common } from '@/theme/common';
import { INNER_CARD_SPACE, SPACE_AROUND } from '@/theme/sizes';
import type { Rials } from '../types';

interface Props {
  /** Rials: undefined while the switch is off, 0 until something is typed. */
  amount: number | undefined;
  payableAmount?: Rials | null;
  onChange: (amount: number | undefined) => void;
}

/** Lets the customer pay another amount than the instalment. */
export const DefaultAmountLoan = ({ amount, payableAmount, onChange }: Props) => {
  const most = payableAmount || payableAmount === 0 ? Number(payableAmount) : Number.MAX_SAFE_INTEGER;
  return (
    <View style={[Common.cardContainer, styles.card]}>
      <SwitchButton
        description="پرداخت با مبلغ دلخواه"
        isEnabled={amount !== undefined}
        setIsEnabled={(isOn) => onChange(isOn ? 0 : undefined)}
      />
      {amount !== undefined && (
        <View style={styles.input}>
          <DashDivider />
          <CommonInput
            icon="Money"
            label="مبلغ دلخواه (ریال)"
            description="مبلغ مورد نظر جهت پرداخت قسط را وارد کنید."
            keyboardType="numeric"
            maskInput
            maskOptions={MONEY_MASK}
            value={amount ? numberWithCommas(amount) : ''}
            checkText={(_current, proposed) => numberIn(proposed) <= most}
            onChangeText={(text) => onChange(numberIn(text))}
            hasClose
            clear={() => onChange(0)}
          />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  card: { marginTop: SPACE_AROUND.medium, paddingTop: INNER_CARD_SPACE.xSmall },
  input: { gap: SPACE_AROUND.medium, paddingVertical: INNER_CARD_SPACE.xSmall },
});
