import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { CustomText, Press, Svg } from '@/components';
import { COLORS_TAG_KEYS } from '@/core/constants/tagColors';
import { useAppSelector } from '@/core/statestore/store';
import { paleColor, readableOn } from '@/core/util/colors';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { INNER_CARD_SPACE, ROUND } from '@/theme/sizes';

interface Props {
  label?: string;
  /** A key of the bank's tag colours, such as "GREEN". */
  color?: string | null;
  /** Shows a circle, with a tick if `selected` is set. */
  selectable?: boolean;
  selected?: boolean;
  /** Fills the tag with a pale shade of its colour. */
  deletable?: boolean;
  /** Shows a cross. */
  canDelete?: boolean;
  pressable?: boolean;
  final?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** One of the customer's tags, in its colour. It has no margins: give its row a `gap`. */
export const Tag = ({
  label = 'قسط گوشی',
  color: key,
  selectable = false,
  selected = false,
  deletable = false,
  canDelete = false,
  pressable = true,
  final,
  onPress,
  style,
}: Props) => {
  const color = useAppSelector(({ tags }) => tags.tagColorsObj[key || COLORS_TAG_KEYS.gray]?.code ?? Colors.lightDark);
  const isFilled = deletable || (selectable && selected);
  const pale = paleColor(color);
  const box = [styles.chip, { borderColor: color }, isFilled && { backgroundColor: pale }, style];

  const content = (
    <>
      {canDelete && <Svg name="Close" size={8} color={color} />}
      {selectable && (
        <View style={[styles.circle, { borderColor: color }, selected && { backgroundColor: color }]}>
          {selected && <Svg name="Checked" size={8} color={Colors.light} />}
        </View>
      )}
      <CustomText textMessage={label} color={readableOn(pale, color)} fontSize={FontSize.xSmall} style={styles.label} />
    </>
  );

  if (!pressable) return <View style={box}>{content}</View>;
  return (
    <Press {...{ final, onPress }} style={box} {...(selectable && { role: 'checkbox', 'aria-checked': selected })}>
      {content}
    </Press>
  );
};

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: INNER_CARD_SPACE.xxSmall,
    maxWidth: '100%',
    minHeight: 32,
    paddingHorizontal: INNER_CARD_SPACE.small,
    borderWidth: 1,
    borderRadius: ROUND.small,
  },
  circle: { width: 15, height: 15, alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderRadius: 8 },
  label: { flexShrink: 1 },
});
