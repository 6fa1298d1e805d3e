import { StyleSheet, View } from 'react-native';
import { Path, Svg } from '@/platform/svg';
import { Colors } from '@/theme/colors';

interface Props {
  /** Where the transparent window begins and how high it is, in percent of the picture's height. */
  top?: number;
  height?: number;
}

const VEIL = 'M-100-100H200V200H-100Z';
const window = (top: number, height: number) =>
  `M32 ${top}h36a2 2 0 0 1 2 2v${height - 4}a2 2 0 0 1-2 2h-36a2 2 0 0 1-2-2v${4 - height}a2 2 0 0 1 2-2Z`;

/** Darkens the camera's picture except for a window, in which the customer holds the code. */
export const Viewfinder = ({ top = 35, height = 20 }: Props) => (
  <View aria-hidden pointerEvents="none" style={StyleSheet.absoluteFill}>
    <Svg width="100%" height="100%" viewBox="0 0 100 100" preserveAspectRatio="xMidYMid slice">
      <Path d={VEIL + window(top, height)} fill="rgba(0, 0, 0, 0.4)" fillRule="evenodd" />
      <Path d={window(top, height)} fill="none" stroke={Colors.light} strokeWidth={0.27} />
    </Svg>
  </View>
);
