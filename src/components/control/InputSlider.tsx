import { useRef, useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { still } from '@/components/press/still';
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
export const InputSlider = ({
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
  const edge = useRef(0);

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
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={({ nativeEvent: { pageX, locationX } }) => {
        edge.current = pageX - locationX;
        moveTo(locationX);
        // Keeps Android from scrolling the page around the slider.
        return true;
      }}
      onResponderMove={({ nativeEvent }) => moveTo(nativeEvent.pageX - edge.current)}
      style={[styles.row, still, style]}
    >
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
