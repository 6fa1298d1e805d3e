import { useEffect, useState, type ReactNode } from 'react';
import { Animated, PanResponder, StyleSheet, View } from 'react-native';
import { Svg } from '@/components/icon/Svg';
import { Press } from '@/components/press/Press';
import { stillSideways } from '@/components/press/still';
import { useLocked } from '@/core/hooks/useLocked';
import { useNewest } from '@/core/hooks/useNewest';
import { Colors } from '@/theme/colors';
import { Motion } from '@/theme/motion';
import { INNER_CARD_SPACE } from '@/theme/sizes';

/** How far a row slides: the width of the delete button under it. */
const OPEN = 75;
const FLICK = 0.3;

interface Props {
  isOpen: boolean;
  setOpen: (open: boolean) => void;
  onDelete: () => unknown;
  children: ReactNode;
}

/**
 * A row that is swiped aside to reach its delete button. The keyboard and screen readers reach the button without a
 * swipe; the row then slides aside by itself.
 */
export const SwipeRow = ({ isOpen, setOpen, onDelete, children }: Props) => {
  const [way] = useState(() => new Animated.Value(0));
  const remove = useLocked(onDelete);

  const newest = useNewest({ isOpen, setOpen });
  useEffect(() => slide(way, isOpen), [way, isOpen]);

  const [{ panHandlers }] = useState(() => {
    const from = () => (newest.current.isOpen ? OPEN : 0);
    const settle = (open: boolean) => {
      if (open === newest.current.isOpen) slide(way, open);
      else newest.current.setOpen(open);
    };
    // The delete button is at the row's end, the left, so the row slides to the right.
    return PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) > 8 && Math.abs(dx) > 2 * Math.abs(dy),
      onPanResponderTerminationRequest: () => false,
      onPanResponderMove: (_, { dx }) => way.setValue(Math.min(OPEN, Math.max(0, from() + dx))),
      onPanResponderRelease: (_, { dx, vx }) => settle(Math.abs(vx) > FLICK ? vx > 0 : from() + dx > OPEN / 2),
      onPanResponderTerminate: () => settle(newest.current.isOpen),
    });
  });

  return (
    <View>
      <Animated.View {...panHandlers} style={[styles.row, stillSideways, { transform: [{ translateX: way }] }]}>
        {children}
      </Animated.View>
      <Press
        final
        aria-label="حذف"
        onPress={remove}
        onFocus={() => setOpen(true)}
        onBlur={() => setOpen(false)}
        style={styles.action}
      >
        <Svg name="Delete" size={INNER_CARD_SPACE.xLarge} color={Colors.light} />
      </Press>
    </View>
  );
};

function slide(way: Animated.Value, open: boolean) {
  Animated.timing(way, { toValue: open ? OPEN : 0, ...Motion.settle }).start();
}

const styles = StyleSheet.create({
  action: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    end: 0,
    width: OPEN,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.danger,
  },
  row: { zIndex: 1, backgroundColor: Colors.light },
});
