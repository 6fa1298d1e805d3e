import { StyleSheet } from 'react-native';
import { CustomText } from '@/components';
import { Colors } from '@/theme/colors';
import { FontSize, VazirFont } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';

/** A short explanation below a card. */
export const Hint = ({ text }: { text: string }) => (
  <CustomText
    role="status"
    textMessage={text}
    color={Colors.lightDark}
    fontFamily={VazirFont.thin}
    fontSize={FontSize.xSmall}
    style={styles.hint}
  />
);

const styles = StyleSheet.create({
  hint: { marginVertical: SPACE_AROUND.medium, marginStart: SPACE_AROUND.medium },
});
