import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Colors } from '@/theme/colors';
import { SPACE_AROUND } from '@/theme/sizes';

interface Props {
  height?: number;
  backgroundColor?: string;
  /** Where the line begins, from the start of the row. It runs to the row's end. */
  left?: number;
  style?: StyleProp<ViewStyle>;
}

/** The line between two rows. It begins where the text begins, not under the icon. */
export const Divider = ({ height = 0, backgroundColor = Colors.light, left = SPACE_AROUND.large, style }: Props) => (
  <View style={[style, styles.box, { height, backgroundColor }]}>
    <View style={[styles.line, { marginStart: left }]} />
  </View>
);

const styles = StyleSheet.create({
  box: { justifyContent: 'flex-end' },
  line: {
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.shadow,
    marginVertical: StyleSheet.hairlineWidth,
  },
});
