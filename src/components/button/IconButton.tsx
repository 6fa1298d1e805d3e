import { Svg } from '@/components/icon/Svg';
import { Press, type PressProps } from '@/components/press/Press';
import { TourGuideAuxiliaryStep } from '@/components/tour/TourGuideAuxiliaryStep';
import { Colors } from '@/theme/colors';
import type { IconName } from '@/theme/icons';
import { SPACE_AROUND } from '@/theme/sizes';

export interface IconButtonProps extends Pick<PressProps, 'onPress' | 'disabled' | 'style' | 'testID'> {
  icon?: IconName;
  size?: number;
  color?: string;
  /** The name under which a tour can point at the button. */
  tourGuideElementKeys?: string;
  /** What a screen reader says. */
  accessibilityLabel?: string;
}

export const IconButton = ({
  icon = 'Plus',
  size = 24,
  color = Colors.dark,
  tourGuideElementKeys,
  accessibilityLabel,
  ...press
}: IconButtonProps) => (
  <Press {...press} wide aria-label={accessibilityLabel}>
    <TourGuideAuxiliaryStep elementName={tourGuideElementKeys} maskOffset={SPACE_AROUND.small}>
      <Svg name={icon} size={size} color={color} />
    </TourGuideAuxiliaryStep>
  </Press>
);
