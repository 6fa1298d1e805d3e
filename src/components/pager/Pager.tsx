/*
 * Moves a row of pages by one animated `position`, which a drag sets directly and `open` animates
 * to a whole page. `current` holds the page last opened and changes only in `open`, so a drag is
 * measured from it until release. The gesture handlers and the handle for the caller are made once
 * and read the values of the latest render through `newest`.
 */
import { Children, useEffect, useRef, useState, type ReactNode } from 'react';
import { Animated, PanResponder, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useNewest } from '@/core/hooks/useNewest';
import { useReducedMotion } from '@/core/hooks/useReducedMotion';
import { Motion } from '@/theme/motion';
import { stillSideways } from '@/components/press/still';
import { width as windowWidth } from '@/core/constants/device';
import { turnOf } from './turn';

export interface PagerHandle {
  setPage(index: number): void;
}

interface Props {
  /** Updated while the pages move: 1.5 is half way from the second to the third. */
  position: Animated.Value;
  onPageSelected?: (index: number) => void;
  getRef?: (pager: PagerHandle) => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * Full pages side by side, from right to left. The customer swipes to the right for the next one, with a finger or a
 * mouse.
 */
export const Pager = ({ position, onPageSelected, getRef, style, children }: Props) => {
  const pages = Children.toArray(children);
  // The window's width serves until the first layout reports the real one.
  const [width, setWidth] = useState(windowWidth);
  const isStill = useReducedMotion();
  const current = useRef(0);

  // Animates even if the page stays the same, because a short drag has to slide back; only a real
  // change is reported. An index beyond the ends is clamped, and without pages it becomes 0.
  const open = (index: number) => {
    const page = Math.max(0, Math.min(index, pages.length - 1));
    const hasChanged = page !== current.current;
    current.current = page;
    // The driver is set after the spread, so that it overrides one in `Motion.settle`: a drag sets
    // the same value from JavaScript.
    Animated.timing(position, {
      toValue: page,
      ...Motion.settle,
      ...(isStill && { duration: 0 }),
      useNativeDriver: false,
    }).start();
    if (hasChanged) onPageSelected?.(page);
  };
  const newest = useNewest({ open, width, last: pages.length - 1 });

  const handOver = useRef(getRef);
  useEffect(() => {
    handOver.current?.({ setPage: (index) => newest.current.open(index) });
  }, [newest]);

  const [drags] = useState(() =>
    PanResponder.create({
      // Takes over only after more than 8 points, and more sideways than up or down, so vertical
      // scrolling is left to the page around it.
      onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) > 8 && Math.abs(dx) > Math.abs(dy),
      onPanResponderMove: (_, { dx }) => {
        // From page 1, a drag of 100 to the right in a width of 400 gives 1.25. Beyond the first
        // and last page the row doesn't move.
        const to = current.current + dx / newest.current.width;
        position.setValue(Math.max(0, Math.min(to, newest.current.last)));
      },
      onPanResponderRelease: (_, drag) => newest.current.open(current.current + turnOf(drag, newest.current.width / 4)),
      // Another view took over the gesture: without this, the row would stay between two pages.
      onPanResponderTerminate: () => newest.current.open(current.current),
    }),
  );

  return (
    <View
      {...drags.panHandlers}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.window, stillSideways, style]}
    >
      <Animated.View style={[styles.row, { transform: [{ translateX: Animated.multiply(position, width) }] }]}>
        {pages.map((page, index) => (
          <View key={index} style={{ width }}>
            {page}
          </View>
        ))}
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  row: { flexGrow: 1, flexShrink: 1, flexDirection: 'row' },
});
