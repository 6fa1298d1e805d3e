import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Svg } from '@/components/icon/Svg';
import { still } from '@/components/press/still';
import { ROUND } from '@/theme/sizes';
import type { RowDrag } from './useRowDrag';

interface Props extends Omit<RowDrag, 'grab'> {
  /** What the row is called, for screen readers. */
  label: string;
  index: number;
  count: number;
  grab: () => void;
  /** Moves the row without dragging; negative is upwards. */
  moveBy: (rows: number) => void;
}

const KEYS: Readonly<Record<string, number>> = { ArrowUp: -1, ArrowDown: 1, Home: -Infinity, End: Infinity };

/**
 * The handle by which a row is dragged. For the keyboard and screen readers it is a slider whose value is the row's
 * position.
 */
export const DragHandle = ({ label, index, count, grab, move, release, cancel, moveBy }: Props) => {
  const grip = useRef({ finger: '', y: 0 });
  return (
    <View
      accessible
      role="slider"
      aria-label={`جابه‌جایی ${label}`}
      aria-valuemin={1}
      aria-valuemax={count}
      aria-valuenow={count - index}
      aria-valuetext={`ردیف ${index + 1} از ${count}`}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => moveBy(nativeEvent.actionName === 'increment' ? -1 : 1)}
      tabIndex={0}
      {...{
        'aria-orientation': 'vertical',
        dataSet: { press: '' },
        onKeyDown: (event: { nativeEvent: { key: string }; preventDefault: () => void }) => {
          const rows = KEYS[event.nativeEvent.key];
          if (!rows) return;
          event.preventDefault();
          moveBy(rows);
        },
      }}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={({ nativeEvent }) => {
        grip.current = { finger: nativeEvent.identifier, y: nativeEvent.pageY };
        grab();
        // Keeps Android from scrolling the list during the drag.
        return true;
      }}
      onResponderMove={({ nativeEvent }) => {
        // A second finger that touches the screen must not pull the row to its own place.
        const touch = nativeEvent.touches.find(({ identifier }) => identifier === grip.current.finger);
        if (touch) move(touch.pageY - grip.current.y);
      }}
      onResponderRelease={release}
      onResponderTerminate={cancel}
      style={[styles.handle, still]}
    >
      <Svg name="Drag" size={20} style={styles.icon} />
    </View>
  );
};

const styles = StyleSheet.create({
  handle: {
    width: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ROUND.medium,
    ...({ cursor: 'grab' } as object),
  },
  icon: { pointerEvents: 'none' },
});
