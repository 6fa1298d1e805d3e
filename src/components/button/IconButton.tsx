import type { StyleProp, ViewStyle } from 'react-native';
import { Svg } from '@/components/icon/Svg';
import { Press } from '@/components/press/Press';
import { TourGuideAuxiliaryStep } from '@/components/tour/TourGuideAuxiliaryStep';
import { Colors } from '@/theme/colors';
import type { IconName } from '@/theme/icons';
import { SPACE_AROUND } from '@/theme/sizes';

export interface IconButtonProps {
  icon?: IconName;
  onPress?: () => void;
  disabled?: boolean;
  size?: number;
  color?: string;
  /** The name under which a tour can point at the button. */
  tourGuideElementKeys?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** What a screen reader says. */
  accessibilityLabel?: string;
}

export const IconButton = ({
  icon = 'Plus',
  onPress,
  disabled,
  size = 24,
  color = Colors.dark,
  tourGuideElementKeys,
  style,
  testID,
  accessibilityLabel,
}: IconButtonProps) => (
  <Press onPress={onPress} disabled={disabled} wide testID={testID} aria-label={accessibilityLabel} style={style}>
    <TourGuideAuxiliaryStep elementName={tourGuideElementKeys} maskOffset={SPACE_AROUND.small}>
      <Svg name={icon} size={size} color={color} />
    </TourGuideAuxiliaryStep>
  </Press>
);
