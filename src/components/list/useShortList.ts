import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/** The list and its content report their heights one after the other. */
const SETTLE_MS = 50;

const isShort = ({ list, content }: { list: number; content: number }) => content <= list + 1;

/**
 * Calls `reachEnd` when the rows are too few to scroll, and gives the list the props for it. A browser's list looks
 * for its end before it has drawn new rows, and after that only when it is scrolled.
 */
export function useShortList(rows: readonly unknown[], reachEnd: (() => void) | undefined) {
  const heights = useRef({ list: 0, content: 0, rowCount: 0 });
  const [shortHeight, setShortHeight] = useState(0);
  const askedAfter = useRef<unknown>(undefined);

  // Once for the same rows: a failed page is not asked for again and again.
  const ask = useEffectEvent(() => {
    // Since the timer was set, rows may have come that fill the list, measured or not.
    if (askedAfter.current === rows || heights.current.rowCount !== rows.length || !isShort(heights.current)) return;
    askedAfter.current = rows;
    reachEnd?.();
  });
  useEffect(() => {
    if (!shortHeight) return;
    const timer = setTimeout(() => ask(), SETTLE_MS);
    return () => clearTimeout(timer);
  }, [shortHeight]);

  const measure = (change: Partial<typeof heights.current>) => {
    const measured = Object.assign(heights.current, change);
    setShortHeight(reachEnd && isShort(measured) ? measured.content : 0);
  };
  return {
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => measure({ list: nativeEvent.layout.height }),
    onContentSizeChange: (_width: number, content: number) => measure({ content, rowCount: rows.length }),
  };
}
