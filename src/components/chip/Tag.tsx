import { Press } from '@/components/press/Press';
import { paleColor } from '@/core/util/colors';
import { Colors } from '@/theme/colors';
import type { IconName } from '@/theme/icons';
import { Chip, type ChipLook } from './Chip';

interface Props extends ChipLook {
  /** The colour of the text and the border; the background is a paler one. */
  color?: string;
  icon?: IconName;
  /** The icon's size. */
  size?: number;
  pressable?: boolean;
  onPress?: () => void;
}

/** A word in a box of any colour, which can be a button. */
export const Tag = ({ color = Colors.lightDark, icon, size = 10, pressable = true, onPress, ...look }: Props) => {
  const chip = <Chip background={paleColor(color)} border={color} text={color} icon={icon} iconSize={size} {...look} />;
  return pressable && onPress ? (
    <Press onPress={onPress} wide style={{ alignSelf: 'flex-start' }}>
      {chip}
    </Press>
  ) : (
    chip
  );
};
