import { StyleSheet } from 'react-native';
import { CustomText } from '@/components';
import { Colors } from '@/theme/colors';
import { SmallPrint } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';

/** A short explanation below a card. */
export const Hint = ({ text }: { text: string }) => (
  <CustomText {...SmallPrint} role="status" textMessage={text} color={Colors.lightDark} style={styles.hint} />
);

const styles = StyleSheet.create({
  hint: { marginVertical: SPACE_AROUND.medium, marginStart: SPACE_AROUND.medium },
});
