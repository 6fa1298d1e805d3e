import { View, type StyleProp, type ViewStyle } from 'react-native';
import { CustomText } from '@/components/text/CustomText';
import { Colors } from '@/theme/colors';
import { Ring } from './Ring';

interface Props {
  creditAmount?: number | null;
  debitAmount?: number | null;
  /** The ring's radius, measured to the middle of its line. */
  radius?: number;
  /** The width and height of the SVG. */
  size?: number;
  strokeWidth?: number;
  /** The colours of what went out and of what came in. */
  colors?: readonly [string, string];
  label?: string;
  /** The style of the box around the SVG. */
  style?: StyleProp<ViewStyle>;
}

/** A ring that shows how much of the money that moved came in, and how much went out. */
export const CircleSvg = ({
  creditAmount,
  debitAmount,
  radius = 70,
  size = 80,
  strokeWidth = 40,
  colors = [Colors.background, Colors.primary],
  label,
  style,
}: Props) => {
  const credit = Math.max(0, creditAmount ?? 0);
  const sum = credit + Math.max(0, debitAmount ?? 0);
  const share = sum > 0 ? credit / sum : 0;
  const percent = Math.round(share * 100);
  return (
    <View style={style}>
      <View role="img" aria-label={sum > 0 ? `${percent} درصد واریز، ${100 - percent} درصد برداشت` : 'بدون گردش'}>
        <Ring {...{ size, radius, share }} width={strokeWidth} color={colors[1]} trackColor={colors[0]} />
      </View>
      {label ? <CustomText textMessage={label} /> : null}
    </View>
  );
};
