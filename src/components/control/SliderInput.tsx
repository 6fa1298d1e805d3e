import { useRef, useState } from 'react';
import { PanResponder, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { stillSideways } from '@/components/press/still';
import { useNewest } from '@/core/hooks/useNewest';
import { Colors } from '@/theme/colors';
import { nearest, share } from './range';

interface Props {
  minimumValue?: number;
  maximumValue?: number;
  /** The initial value. Dragging changes the component's own copy, until another value is passed. */
  value?: number;
  getValue?: (value: number) => void;
  /** The distance between two values; 0 for any value. */
  step?: number;
  /** What screen readers say: the slider's name, and its value in words. */
  accessibilityLabel?: string;
  valueText?: string;
  style?: StyleProp<ViewStyle>;
}

const THUMB = 24;
/** A touch that moves further than this is a drag, not a tap. */
const SLOP = 8;

/** How many steps each key moves the thumb. The larger values are at the left. */
const KEYS: Readonly<Record<string, number>> = {
  ArrowLeft: 1,
  ArrowUp: 1,
  ArrowRight: -1,
  ArrowDown: -1,
  End: Infinity,
  Home: -Infinity,
};

/** A slider whose values grow from right to left, in the direction of the text. */
export const SliderInput = ({
  minimumValue = 0,
  maximumValue = 1,
  value = minimumValue,
  getValue,
  step = 0.25,
  accessibilityLabel,
  valueText,
  style,
}: Props) => {
  const range = { minimumValue, maximumValue, step };
  const [held, setHeld] = useState({ given: value, shown: value });
  const shown = held.given === value ? held.shown : value;
  const place = share(shown, range);
  const width = useRef(0);

  const choose = (wanted: number) => {
    const next = nearest(wanted, range);
    if (next === shown) return;
    setHeld({ given: value, shown: next });
    getValue?.(next);
  };
  const moveBy = (steps: number) => choose(shown + steps * (step || (maximumValue - minimumValue) / 20));
  const moveTo = (x: number) => {
    const way = width.current - THUMB;
    if (way > 0) choose(maximumValue - ((x - THUMB / 2) / way) * (maximumValue - minimumValue));
  };

  const newest = useNewest(moveTo);
  const [drags] = useState(() => {
    let from = 0;
    return PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) > SLOP && Math.abs(dx) > Math.abs(dy),
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: ({ nativeEvent }) => (from = nativeEvent.locationX),
      onPanResponderMove: (_, { dx }) => newest.current(from + dx),
    });
  });

  return (
    <View
      accessible
      role="slider"
      aria-label={accessibilityLabel}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(place * 100)}
      aria-valuetext={valueText}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => moveBy(nativeEvent.actionName === 'increment' ? 1 : -1)}
      tabIndex={0}
      {...{
        onKeyDown: (event: { nativeEvent: { key: string }; preventDefault: () => void }) => {
          const steps = KEYS[event.nativeEvent.key];
          if (!steps) return;
          event.preventDefault();
          moveBy(steps);
        },
      }}
      onLayout={({ nativeEvent }) => (width.current = nativeEvent.layout.width)}
      {...drags.panHandlers}
      style={[styles.row, stillSideways, style]}
    >
      {/*
        Only a tap or a drag sideways moves the thumb. A finger that scrolls the page must not change the value. The view
        itself takes the focus from a mouse: if an element around it did, React Native Web would end the press there.
      */}
      <View
        tabIndex={-1}
        onStartShouldSetResponder={() => true}
        onResponderRelease={({ nativeEvent }) => moveTo(nativeEvent.locationX)}
        style={StyleSheet.absoluteFill}
      />
      <View style={[styles.track, styles.filled, { flex: place }]} />
      <View style={styles.thumb} />
      <View style={[styles.track, { flex: 1 - place }]} />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 44 },
  track: { height: 4, borderRadius: 2, backgroundColor: Colors.shadow, pointerEvents: 'none' },
  filled: { backgroundColor: Colors.button },
  thumb: {
    width: THUMB,
    height: THUMB,
    borderRadius: THUMB / 2,
    backgroundColor: Colors.light,
    borderWidth: 6,
    borderColor: Colors.button,
    pointerEvents: 'none',
  },
});
