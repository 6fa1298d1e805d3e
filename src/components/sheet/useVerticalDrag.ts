import { useState } from 'react';
import { PanResponder, type GestureResponderEvent } from 'react-native';
import { useNewest } from '@/core/hooks/useNewest';

/** How many points a touch must move to be a drag instead of a press. */
const SLOP = 12;

interface Drag {
  takes: (event: GestureResponderEvent) => boolean;
  start: () => void;
  move: (distance: number) => void;
  /** The speed is in points per millisecond. Both numbers are positive downwards. */
  end: (distance: number, speed: number) => void;
}

/** Returns the responder props for a view that is dragged up and down. */
export const useVerticalDrag = (drag: Drag) => {
  const newest = useNewest(drag);
  const [responder] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (event, { dx, dy }) =>
        Math.abs(dy) > Math.max(SLOP, Math.abs(dx)) && newest.current.takes(event),
      // Lets a list take the touch over when it begins to scroll.
      onShouldBlockNativeResponder: () => false,
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => newest.current.start(),
      onPanResponderMove: (_event, { dy }) => newest.current.move(dy),
      onPanResponderRelease: (_event, { dy, vy }) => newest.current.end(dy, vy),
      onPanResponderTerminate: (_event, { dy }) => newest.current.end(dy, 0),
    }),
  );
  return responder.panHandlers;
};
