import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Svg } from '@/components/icon/Svg';
import { CustomText } from '@/components/text/CustomText';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';

interface Props {
  /** What is wrong with the field above. */
  text?: string;
  /** On green, the text is white with an icon in front, because red couldn't be read. */
  isOnGreen?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * The error text under a field. It is mounted even without an error, because screen readers only announce a change in
 * an element that they already know.
 */
export const ErrorLine = ({ text, isOnGreen = false, style }: Props) => (
  <View role="alert" style={[styles.line, !!text && style]}>
    {text && isOnGreen && (
      <View style={styles.mark}>
        <Svg name="Error2" size={12} color={Colors.danger} />
      </View>
    )}
    {text && (
      <CustomText
        textMessage={text}
        color={isOnGreen ? Colors.light : Colors.danger}
        fontSize={FontSize.xSmall}
        style={styles.text}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: SPACE_AROUND.xSmall, marginHorizontal: SPACE_AROUND.medium },
  mark: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 16,
    height: 16,
    borderRadius: 8,
    backgroundColor: Colors.light,
  },
  text: { flexShrink: 1 },
});
