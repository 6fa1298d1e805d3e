import { Animated, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Press } from '@/components/press/Press';
import { Colors } from '@/theme/colors';

interface Props {
  numberOfSlides: number;
  /** The index of the visible page, with a fraction while the pages move. */
  position: Animated.Value;
  dotColor?: string;
  /** The current dot grows into a bar. */
  hasDotAnimatedStyle?: boolean;
  /** Opens a page when its dot is pressed, for customers who can't swipe. */
  onPress?: (index: number) => void;
  style?: StyleProp<ViewStyle>;
}

const DOT = 8;

/** Dots that show how many pages there are and which one is visible. */
export const Pagination = ({
  numberOfSlides,
  position,
  dotColor = Colors.primary,
  hasDotAnimatedStyle = true,
  onPress,
  style,
}: Props) => (
  <View aria-hidden={!onPress} style={[styles.row, style]}>
    {Array.from({ length: numberOfSlides }, (_, index) => {
      const near = (away: number, here: number) =>
        position.interpolate({
          inputRange: [index - 1, index, index + 1],
          outputRange: [away, here, away],
          extrapolate: 'clamp',
        });
      const dot = (
        <Animated.View
          style={[
            styles.dot,
            {
              backgroundColor: dotColor,
              opacity: near(0.4, 1),
              width: hasDotAnimatedStyle ? near(DOT, 10 * DOT) : DOT,
            },
          ]}
        />
      );
      if (!onPress) return <View key={index}>{dot}</View>;
      return (
        <Press
          key={index}
          onPress={() => onPress(index)}
          aria-label={`صفحه ${index + 1} از ${numberOfSlides}`}
          style={styles.press}
        >
          {dot}
        </Press>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  dot: { height: DOT, marginHorizontal: 4, borderRadius: 4 },
  press: { minWidth: 24, height: 44, alignItems: 'center', justifyContent: 'center' },
});
