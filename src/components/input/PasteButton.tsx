import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Svg } from '@/components/icon/Svg';
import { Press } from '@/components/press/Press';
import { CustomText } from '@/components/text/CustomText';
import { Colors } from '@/theme/colors';
import { FontSize, VazirFont } from '@/theme/fonts';
import type { IconName } from '@/theme/icons';
import { INNER_CARD_SPACE, ROUND } from '@/theme/sizes';

const [WIDTH, HEIGHT] = [20, 10];
const middle = { start: '50%', marginStart: -WIDTH / 2 } as const;
const beside = { top: '50%', marginTop: -HEIGHT / 2 } as const;

/* eslint-disable no-restricted-syntax -- the names are those of the arrow's directions, not of sides in a style */
/** The side of the bubble on which its pointer is. */
const POINTERS = {
  up: { ...middle, top: -HEIGHT / 2, transform: [{ rotate: '0deg' }] },
  down: { ...middle, bottom: -HEIGHT / 2, transform: [{ rotate: '180deg' }] },
  left: { ...beside, end: -WIDTH / 2, transform: [{ rotate: '-90deg' }] },
  right: { ...beside, start: -WIDTH / 2, transform: [{ rotate: '90deg' }] },
} as const;
/* eslint-enable no-restricted-syntax */

interface Props {
  title?: string;
  icon?: IconName;
  color?: string;
  backgroundColor?: string;
  fontFamily?: string;
  fontSize?: number;
  arrowDirection?: keyof typeof POINTERS;
  /** Merged into the pointer's position. */
  trianglePosition?: StyleProp<ViewStyle>;
  onPress?: () => void;
  /** Merged into the bubble's style. */
  style?: StyleProp<ViewStyle>;
  /** Merged into the button's style. */
  pastedStyle?: StyleProp<ViewStyle>;
}

/** A bubble that points at a field and offers what was copied. */
export const PasteButton = ({
  title = 'جاگذاری کارت',
  icon = 'Paste',
  color = Colors.light,
  backgroundColor = Colors.lightDark,
  fontFamily = VazirFont.thin,
  fontSize = FontSize.xSmall,
  arrowDirection = 'down',
  trianglePosition,
  onPress,
  style,
  pastedStyle,
}: Props) => (
  <Press wide onPress={onPress} aria-label={title} style={[styles.area, pastedStyle]}>
    <View style={[styles.bubble, { backgroundColor }, style]}>
      <View
        style={[styles.pointer, { borderBottomColor: backgroundColor }, POINTERS[arrowDirection], trianglePosition]}
      />
      <Svg name={icon} width={15} height={20} color={color} />
      <CustomText textMessage={title} color={color} fontFamily={fontFamily} fontSize={fontSize} />
    </View>
  </Press>
);

const styles = StyleSheet.create({
  area: { alignSelf: 'flex-start', zIndex: 1 },
  bubble: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: INNER_CARD_SPACE.xxSmall,
    minWidth: 110,
    padding: INNER_CARD_SPACE.xSmall,
    borderRadius: ROUND.small,
  },
  pointer: {
    position: 'absolute',
    width: WIDTH,
    borderStartWidth: WIDTH / 2,
    borderEndWidth: WIDTH / 2,
    borderBottomWidth: HEIGHT,
    borderStartColor: 'transparent',
    borderEndColor: 'transparent',
  },
});
