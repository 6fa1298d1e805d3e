/*
 * Draws a square that shows a tick while `item.selected` is true. It keeps no state: a press calls
 * `onPress`, and the tick changes when the caller passes a new item. The name is read out by
 * screen readers but not drawn, so the caller has to show the words itself.
 */
import { StyleSheet } from 'react-native';
import type { CheckTemplateProps } from '@/components/checkbox/Checkbox';
import type { CheckItem } from '@/components/checkbox/rules';
import { Svg } from '@/components/icon/Svg';
import { Press } from '@/components/press/Press';
import { Colors } from '@/theme/colors';
import { ROUND } from '@/theme/sizes';

/** The checkbox of a consent. `Checkbox` uses it too. */
export const DefaultCheckBox = ({
  item,
  onPress,
  backgroundColor = Colors.background,
  style,
}: CheckTemplateProps<CheckItem>) => (
  <Press
    role="checkbox"
    aria-checked={!!item.selected}
    aria-label={item.name}
    testID="custom-checkbox-box"
    wide
    onPress={onPress}
    style={[styles.box, { backgroundColor }, item.selected && styles.ticked, style]}
  >
    {item.selected && <Svg name="Checked" size={16} stroke={Colors.primary} />}
  </Press>
);

/**
 * `ticked` comes after `backgroundColor` in the list of styles, so it covers the caller's colour;
 * the caller's `style` comes last and wins over both.
 */
const styles = StyleSheet.create({
  box: {
    width: 24,
    height: 24,
    borderRadius: ROUND.small,
    borderWidth: 1,
    borderColor: Colors.lightDark,
    alignItems: 'center',
    justifyContent: 'center',
  },
  // The tick could hardly be seen on the grey of an empty box.
  ticked: { backgroundColor: Colors.light, borderColor: Colors.primary },
});
