import { useEffect, useRef, useState } from 'react';
import { View, type CellRendererProps, type FlatListProps } from 'react-native';
import { Heights } from './heights';
import type { Entry } from './sections';

type Measuring<Row> = Pick<FlatListProps<Entry<Row>>, 'getItemLayout' | 'CellRendererComponent'>;

function measuring<Row>(): Measuring<Row> {
  const heights = new Heights();
  const drawn = new WeakMap<Element, Entry<Row>>();
  const observer = new ResizeObserver((changes) => {
    for (const { target, borderBoxSize } of changes) {
      const entry = drawn.get(target);
      if (entry) heights.learn(entry, borderBoxSize[0]?.blockSize ?? 0);
    }
  });

  const Cell = ({ item, style, children, onFocusCapture }: CellRendererProps<Entry<Row>>) => {
    const box = useRef<View>(null);
    useEffect(() => {
      const element = box.current as unknown as Element;
      drawn.set(element, item);
      observer.observe(element);
      return () => observer.unobserve(element);
    }, [item]);
    return (
      <View ref={box} style={style} {...{ onFocusCapture }}>
        {children}
      </View>
    );
  };

  return {
    CellRendererComponent: Cell,
    getItemLayout: (entries, index) => heights.place(Array.isArray(entries) ? entries : [], index),
  };
}

/**
 * A browser reports when a row's height changes, but not when the row moves. With outdated positions the list would
 * jump when it is scrolled fast on a slow machine, so the positions are calculated from the heights.
 */
export const useHeights = <Row,>() => useState(measuring<Row>)[0];
