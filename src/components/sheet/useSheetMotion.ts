import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { keyboard } from '@/platform/keyboard';
import { Motion } from '@/theme/motion';
import { CLOSED, whereToRest } from './heights';
import { isOwnTouch } from './ownTouch';
import { stack, type OpenSheet } from './stack';
import { useVerticalDrag } from './useVerticalDrag';

/** Beyond its first and last snap point the sheet moves less than the finger. */
const resist = (distance: number) => Math.sqrt(distance) * 2;

/**
 * Animates a sheet and lets it be dragged. The sheet is always laid out at the height of its highest snap point; `down`
 * is how far it is moved down from there.
 */
export const useSheetMotion = (
  { key, index, closing, props }: OpenSheet,
  heights: readonly number[],
  still: boolean,
) => {
  const { enablePanDownToClose: canClose = true, enableOverDrag = true } = props;
  const highest = heights.at(-1) ?? 0;
  const placeOf = (resting: number) => highest - (heights[resting] ?? 0);
  const rest = placeOf(index);

  const [down] = useState(() => new Animated.Value(highest));
  // While the sheet moves down, its contents keep the height of the higher snap point.
  const [sizedFor, setSizedFor] = useState(index);
  const restedAt = useRef(CLOSED);
  const draggedFrom = useRef(0);

  const moveTo = (toValue: number, motion: typeof Motion.arrive | typeof Motion.leave, then: () => void) =>
    Animated.timing(down, { toValue, ...motion, ...props.animationConfigs, ...(still && { duration: 0 }) }).start(
      ({ finished }) => finished && then(),
    );

  const settle = () =>
    moveTo(rest, Motion.arrive, () => {
      setSizedFor(index);
      const before = restedAt.current;
      if (before === index) return;
      restedAt.current = index;
      if (props.onChange) props.onChange(index);
      else if (index === 0 && before !== CLOSED) keyboard.dismiss();
    });

  const close = () => moveTo(highest, Motion.leave, () => stack.remove(key));

  useEffect(() => {
    if (closing) close();
    else settle();
    // eslint-disable-next-line react-hooks/exhaustive-deps -- moves when the sheet's place changes, not when its contents do
  }, [closing, index, rest]);

  const placeUnder = (distance: number) => {
    const place = draggedFrom.current + distance;
    if (place < 0) return enableOverDrag ? -resist(-place) : 0;
    const lowest = placeOf(0);
    return place > lowest && !canClose ? lowest + resist(place - lowest) : place;
  };
  const drag = {
    start: () => {
      stack.drag(key);
      setSizedFor(heights.length - 1);
      draggedFrom.current = rest;
      down.stopAnimation((place) => {
        draggedFrom.current = place;
      });
    },
    // A finger must not stop the closing animation, at whose end the sheet is removed.
    move: (distance: number) => {
      if (!closing) down.setValue(placeUnder(distance));
    },
    end: (distance: number, speed: number) => {
      stack.drag(undefined);
      if (closing) return;
      const to = whereToRest({ height: highest - placeUnder(distance), speed, heights, canClose });
      if (to === CLOSED) stack.dismiss(key);
      else if (to === index) settle();
      else stack.snapTo(key, to);
    },
  };

  return {
    down,
    highest,
    placeOf,
    sizedFor: Math.max(index, sizedFor),
    handle: useVerticalDrag({ ...drag, takes: () => !closing && props.enableHandlePanningGesture !== false }),
    content: useVerticalDrag({
      ...drag,
      takes: (event) => !closing && props.enableContentPanningGesture !== false && !isOwnTouch(event),
    }),
  };
};
