/*
 * Shows a payment's date and, below it, a labelled tracking number that can be selected for
 * copying.
 */
import { StyleSheet, View } from 'react-native';
import { CustomText } from '@/components/text/CustomText';
import { IranSans } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';

interface Props {
  transactionDate?: string;
  /** The tracking number. */
  originKey?: string;
}

/** When something was paid, and the tracking number under which the bank finds it. */
export const ReceiptDate = ({ transactionDate, originKey }: Props) => (
  <View style={styles.box}>
    <CustomText textMessage={transactionDate} thin />
    {originKey ? (
      <View style={styles.line}>
        <CustomText textMessage="شماره پیگیری" thin />
        <CustomText textMessage={originKey} fontFamily={IranSans.medium} selectable />
      </View>
    ) : null}
  </View>
);

/**
 * The minimum height keeps the box from collapsing when there is just a date, which is then
 * centred. A long number wraps below its label.
 */
const styles = StyleSheet.create({
  box: { minHeight: 65, justifyContent: 'center', paddingVertical: SPACE_AROUND.xSmall },
  line: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACE_AROUND.xSmall },
});
