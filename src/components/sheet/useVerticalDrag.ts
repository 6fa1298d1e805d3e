import { useLayoutEffect, useRef, useState } from 'react';
import { PanResponder, type GestureResponderEvent } from 'react-native';

/** From here on a touch is a drag and no press. */
const SLOP = 12;

interface Drag {
  takes: (event: GestureResponderEvent) => boolean;
  start: () => void;
  move: (distance: number) => void;
  /** The speed is in points a millisecond; both grow downwards. */
  end: (distance: number, speed: number) => void;
}

/** What a view needs to be dragged up and down. */
export const useVerticalDrag = (drag: Drag) => {
  const newest = useRef(drag);
  useLayoutEffect(() => {
    newest.current = drag;
  });
  const [responder] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (event, { dx, dy }) =>
        Math.abs(dy) > Math.max(SLOP, Math.abs(dx)) && newest.current.takes(event),
      // A list that begins to scroll takes the touch over.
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
