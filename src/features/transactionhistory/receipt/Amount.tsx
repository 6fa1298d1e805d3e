/*
 * Draws an amount and its unit side by side; without an amount, a placeholder stands alone, and an
 * amount without a currency gets "ریال".
 */
import { StyleSheet, View } from 'react-native';
import { CustomText } from '@/components';
import type { ReceiptRecord } from '@/core/types/receipt';
import { UNKNOWN_AMOUNT } from '@/core/util/money';
import { IranSans, SmallPrint } from '@/theme/fonts';
import { INNER_CARD_SPACE } from '@/theme/sizes';

interface Props {
  record: ReceiptRecord;
  fontSize: number;
  color?: string;
}

/** The amount as the bank has formatted it, with its unit. */
export const Amount = ({ record: { amount, currency }, fontSize, color }: Props) => (
  <View style={styles.line}>
    <CustomText
      textMessage={amount || UNKNOWN_AMOUNT}
      color={color}
      fontFamily={IranSans.demiBold}
      fontSize={fontSize}
      writingDirection="ltr"
    />
    {!!amount && <CustomText {...SmallPrint} textMessage={currency || 'ریال'} />}
  </View>
);

/**
 * The number and its unit differ in size, so they are aligned on their baseline, not on their
 * centres.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'baseline', gap: INNER_CARD_SPACE.xxxSmall },
});
