import { useEffect, useRef, useState } from 'react';
import type { Animated, ScrollView, ScrollViewProps, ViewProps } from 'react-native';
import { haptics } from '@/platform/haptics';
import { edgeSpeed, within } from './places';

/** How many points a touch must move before the row follows it. */
const ACTIVATION_DISTANCE = 10;
/** If a frame takes longer than this, the list continues from where it was instead of jumping. */
const LONGEST_FRAME_MS = 50;

export interface RowDrag {
  /** `top` is the row's offset in the list, which follows the pointer until `release`. */
  grab: (index: number, top: Animated.Value) => void;
  move: (distance: number) => void;
  release: () => void;
  cancel: () => void;
}

/** Drags one row of a list of equally high rows, and scrolls the list when the row comes near an edge. */
export function useRowDrag(count: number, rowHeight: number, onDrop: (from: number, to: number) => void) {
  const scrollView = useRef<ScrollView>(null);
  const layout = useRef({ offset: 0, height: 0, contentHeight: 0, headerHeight: 0 });
  const touch = useRef<{ from: number; to: number; top: Animated.Value; startOffset: number; distance?: number }>(null);
  const [held, setHeld] = useState<{ from: number; to: number }>();

  const scrollTo = (y: number) => {
    const view = layout.current;
    view.offset = within(y, 0, view.contentHeight - view.height);
    scrollView.current?.scrollTo({ y: view.offset, animated: false });
  };

  const follow = () => {
    if (touch.current?.distance === undefined) return;
    const { from, top, startOffset, distance } = touch.current;
    const y = within(from * rowHeight + distance + layout.current.offset - startOffset, 0, (count - 1) * rowHeight);
    top.setValue(y);
    const to = Math.round(y / rowHeight);
    if (to !== touch.current.to) setHeld({ from, to });
    touch.current.to = to;
  };

  const scrollAtEdge = (elapsedMs: number) => {
    if (touch.current?.distance === undefined) return;
    const { from, startOffset, distance } = touch.current;
    const { offset, height, headerHeight } = layout.current;
    const top = headerHeight + from * rowHeight + distance - startOffset;
    const speed = edgeSpeed({ top, bottom: height - top - rowHeight, distance });
    if (!speed) return;
    scrollTo(offset + speed * Math.min(elapsedMs, LONGEST_FRAME_MS));
    follow();
  };

  // A pointer that doesn't move sends no events, so the scrolling at an edge runs in animation frames.
  useEffect(() => {
    if (!held) return;
    let last: number | undefined;
    let frame = requestAnimationFrame(function step(now) {
      scrollAtEdge(now - (last ?? now));
      last = now;
      frame = requestAnimationFrame(step);
    });
    return () => cancelAnimationFrame(frame);
  });

  const cancel = () => {
    touch.current = null;
    setHeld(undefined);
  };

  const drag: RowDrag = {
    grab(from, top) {
      haptics.tap();
      touch.current = { from, to: from, top, startOffset: layout.current.offset };
      setHeld({ from, to: from });
    },
    move(distance) {
      if (!touch.current || (touch.current.distance === undefined && Math.abs(distance) < ACTIVATION_DISTANCE)) return;
      touch.current.distance = distance;
      follow();
    },
    release() {
      if (touch.current && touch.current.from !== touch.current.to) onDrop(touch.current.from, touch.current.to);
      cancel();
    },
    cancel,
  };

  /** Scrolls as little as possible to make a row visible. */
  const reveal = (index: number) => {
    const { offset, height, headerHeight } = layout.current;
    const top = headerHeight + index * rowHeight;
    scrollTo(within(offset, top + rowHeight - height, top));
  };

  const scrollProps = {
    ref: scrollView,
    // On iPhones the scroll view would take the touch over from the handle.
    scrollEnabled: !held,
    scrollEventThrottle: 16,
    onScroll: ({ nativeEvent }) => {
      // During a drag these events only report, with a delay, what `scrollTo` has set.
      if (!touch.current) layout.current.offset = nativeEvent.contentOffset.y;
    },
    onLayout: ({ nativeEvent }) => void (layout.current.height = nativeEvent.layout.height),
    onContentSizeChange: (_width, height) => void (layout.current.contentHeight = height),
  } satisfies ScrollViewProps & { ref: unknown };

  const headerProps: ViewProps = {
    onLayout: ({ nativeEvent }) => void (layout.current.headerHeight = nativeEvent.layout.height),
  };

  return { held, drag, reveal, scrollProps, headerProps };
}
