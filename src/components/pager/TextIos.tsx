import { useEffect, useState } from 'react';
import { Animated, type StyleProp, type TextStyle } from 'react-native';
import { CustomText } from '@/components/text/CustomText';
import { width } from '@/core/constants/device';
import { drivenByPhone } from '@/theme/motion';

interface Props {
  title?: string;
  /** Milliseconds until the text moves in. */
  delay: number;
  /** False: it comes from above instead of from the side. */
  isSlider?: boolean;
  style?: StyleProp<TextStyle>;
}

const HEIGHT = 25;

/** A text that moves in when its page becomes visible. */
export const TextIos = ({ title, delay, isSlider = true, style }: Props) => {
  const [place] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const entering = Animated.spring(place, { toValue: 1, delay, ...drivenByPhone });
    entering.start();
    return () => entering.stop();
  }, [place, delay]);

  const from = (distance: number) => place.interpolate({ inputRange: [0, 1], outputRange: [-distance, 0] });
  return (
    <Animated.View
      style={
        isSlider
          ? { transform: [{ translateX: from(width) }] }
          : { opacity: place, transform: [{ translateY: from(HEIGHT) }] }
      }
    >
      <CustomText textMessage={title} customFontSizeRatio={1} textStyle={style} />
    </Animated.View>
  );
};
