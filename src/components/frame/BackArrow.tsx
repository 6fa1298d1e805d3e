import { Svg } from '@/components/icon/Svg';
import { Press } from '@/components/press/Press';
import { goBack } from '@/core/navigation/navigation';
import { Colors } from '@/theme/colors';
import type { IconName } from '@/theme/icons';
import { ARROW_BACK } from '@/theme/sizes';

interface Props {
  /** Called instead of going back one screen. */
  onPress?: () => void;
  icon?: IconName;
  size?: number;
  color?: string;
}

export const BackArrow = ({
  onPress = goBack,
  icon = 'ArrowRight',
  size = ARROW_BACK,
  color = Colors.light,
}: Props) => (
  <Press onPress={onPress} wide lasting aria-label="بازگشت">
    <Svg name={icon} size={size} color={color} />
  </Press>
);
