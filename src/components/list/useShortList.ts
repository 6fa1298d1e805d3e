import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/** The heights of the list and of its content are reported one after the other; this is long enough for both. */
const SETTLE_MS = 50;

const isShort = ({ list, content }: { list: number; content: number }) => content <= list + 1;

/**
 * Calls `reachEnd` when the rows are too few to scroll, and returns the props that the list needs for it. In a browser
 * the list checks for its end before new rows are rendered, and after that only when it is scrolled.
 */
export function useShortList(rows: readonly unknown[], reachEnd: (() => void) | undefined) {
  const heights = useRef({ list: 0, content: 0, rowCount: 0 });
  const [shortHeight, setShortHeight] = useState(0);
  const askedAfter = useRef<unknown>(undefined);

  // Requests a page only once for the same rows, so that a page that fails isn't requested again and again.
  const ask = useEffectEvent(() => {
    // Since the timer was set, more rows may have arrived, whose height may not have been measured yet.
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
