import { useState, type ReactNode } from 'react';
import { PanResponder, StyleSheet, View } from 'react-native';
import { turnOf } from '@/components/pager/turn';
import { IS_IOS } from '@/core/constants/device';

/** A touch that moves further than this is a swipe, not a press. */
const SLOP = 12;
const FAR_ENOUGH = 60;

interface Props {
  /** Called with 1 for the next tab, which is to the left, and with -1 for the previous one. */
  onSwipe: (step: 1 | -1) => void;
  children: ReactNode;
}

/** On iPhones, the tabs around these pages can also be changed with a swipe. */
export const SwipeArea = ({ onSwipe, children }: Props) => {
  const [responder] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (_event, { dx, dy }) => Math.abs(dx) > Math.max(SLOP, 2 * Math.abs(dy)),
      // Lets a row that scrolls sideways take the touch over.
      onShouldBlockNativeResponder: () => false,
      onPanResponderRelease: (_event, drag) => {
        const turn = Math.abs(drag.dx) >= FAR_ENOUGH && turnOf(drag, 0);
        if (turn) onSwipe(turn);
      },
    }),
  );
  return (
    <View style={styles.area} {...(IS_IOS && responder.panHandlers)}>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({ area: { flex: 1 } });
