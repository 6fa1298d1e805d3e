import { useLayoutEffect, useRef, useState } from 'react';
import { PanResponder } from 'react-native';
import { isOnScroller } from './scroller';

/** From here on a touch is a drag and no press. */
const SLOP = 12;

interface Drag {
  enabled: boolean;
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
        newest.current.enabled && Math.abs(dy) > Math.max(SLOP, Math.abs(dx)) && !isOnScroller(event),
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => newest.current.start(),
      onPanResponderMove: (_event, { dy }) => newest.current.move(dy),
      onPanResponderRelease: (_event, { dy, vy }) => newest.current.end(dy, vy),
      onPanResponderTerminate: (_event, { dy }) => newest.current.end(dy, 0),
    }),
  );
  return responder.panHandlers;
};
