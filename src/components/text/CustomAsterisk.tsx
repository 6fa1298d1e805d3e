/*
 * Draws a star through CustomText, by default small and in the danger colour. The margin is at its
 * start, between it and the label.
 */
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { INNER_CARD_SPACE } from '@/theme/sizes';
import { CustomText } from './CustomText';

interface Props {
  color?: string;
  fontSize?: number;
}

/** The asterisk of a required field. */
export const CustomAsterisk = ({ color = Colors.danger, fontSize = FontSize.small }: Props) => (
  <CustomText textMessage="*" color={color} fontSize={fontSize} style={{ marginStart: INNER_CARD_SPACE.xxxSmall }} />
);
