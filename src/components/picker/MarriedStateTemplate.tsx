import { StyleSheet } from 'react-native';
import type { CheckTemplateProps } from '@/components/checkbox/Checkbox';
import type { CheckItem } from '@/components/checkbox/rules';
import { Press } from '@/components/press/Press';
import { CustomText } from '@/components/text/CustomText';
import { Colors } from '@/theme/colors';
import { ROUND } from '@/theme/sizes';

/** One choice of a `Checkbox` as a tile, three in a row. */
export const MarriedStateTemplate = ({
  item: { name, selected = false },
  onPress,
  style,
}: CheckTemplateProps<CheckItem>) => (
  <Press
    role="radio"
    aria-checked={selected}
    onPress={onPress}
    style={[styles.tile, selected && styles.selected, style]}
  >
    <CustomText textMessage={name} color={selected ? Colors.secondary : Colors.lightDark} centred />
  </Press>
);

const styles = StyleSheet.create({
  tile: {
    width: '30%',
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.shadow,
    borderRadius: ROUND.medium,
    backgroundColor: Colors.light,
  },
  selected: { borderColor: Colors.primary },
});
