import { StyleSheet, View } from 'react-native';
import { Label, MoneyUnit, Press, SidewaysScroll } from '@/components';
import { rialToTomanDigit } from '@/core/util/money';
import { Colors } from '@/theme/colors';
import { INNER_CARD_SPACE, ROUND, SPACE_AROUND } from '@/theme/sizes';

/** The amounts are in rials, and are shown in tomans. */
export const Suggestions = ({ amounts, onPress }: { amounts: number[]; onPress: (amount: number) => void }) => (
  <View>
    <Label label="مبالغ پیشنهادی" />
    <SidewaysScroll keyboardShouldPersistTaps="handled" style={styles.edgeToEdge} contentContainerStyle={styles.row}>
      {amounts.map((amount, index) => (
        <Press key={index} onPress={() => onPress(amount)} style={styles.chip}>
          <MoneyUnit money={rialToTomanDigit(amount)} unit="تومان" />
        </Press>
      ))}
    </SidewaysScroll>
  </View>
);

const styles = StyleSheet.create({
  edgeToEdge: { marginHorizontal: -SPACE_AROUND.medium },
  row: { gap: SPACE_AROUND.xSmall, paddingHorizontal: SPACE_AROUND.medium },
  chip: {
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: INNER_CARD_SPACE.large,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.shadow,
    borderRadius: ROUND.medium,
    backgroundColor: Colors.light,
  },
});
