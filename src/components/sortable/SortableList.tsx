import { useEffect, useState, type ReactNode } from 'react';
import { Animated, ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Divider } from '@/components/divider/Divider';
import { useReducedMotion } from '@/core/hooks/useReducedMotion';
import { Colors } from '@/theme/colors';
import { Motion } from '@/theme/motion';
import { ROUND } from '@/theme/sizes';
import { DragHandle } from './DragHandle';
import { moved, within } from './places';
import { useRowDrag } from './useRowDrag';

interface Props<Item> {
  items: readonly Item[];
  keyOf: (item: Item) => string;
  /** What a row is called, for screen readers. */
  labelOf: (item: Item) => string;
  /** Renders everything in a row but its handle. */
  renderItem: (item: Item) => ReactNode;
  /** Called with all items in their new order, after a drag or a key press. */
  onReorder: (items: Item[]) => void;
  rowHeight: number;
  /** Where the line between two rows begins. */
  dividerStart?: number;
  header?: ReactNode;
  footer?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** Must have no padding at the top: any space above the rows belongs in the header. */
  contentContainerStyle?: StyleProp<ViewStyle>;
}

interface RowProps {
  height: number;
  place: number;
  isHeld: boolean;
  children: (top: Animated.Value) => ReactNode;
}

/**
 * Rows are moved only with a transform. So they keep their order in the tree, and the row under the finger stays
 * mounted.
 */
const PlacedRow = ({ height, place, isHeld, children }: RowProps) => {
  const [top] = useState(() => new Animated.Value(place * height));
  const isCalm = useReducedMotion();
  useEffect(() => {
    if (isHeld) return;
    const glide = Animated.timing(top, { toValue: place * height, ...Motion.settle, ...(isCalm && { duration: 0 }) });
    glide.start();
    return () => glide.stop();
  }, [top, place, height, isHeld, isCalm]);

  return (
    <Animated.View
      role="listitem"
      style={[styles.row, { height, transform: [{ translateY: top }] }, isHeld && styles.lifted]}
    >
      {children(top)}
    </Animated.View>
  );
};

/**
 * A scrolling card of rows that the customer sorts by dragging their handles, with the keyboard or with a screen
 * reader.
 */
export const SortableList = <Item,>(props: Props<Item>) => {
  const { items, keyOf, labelOf, renderItem, onReorder, rowHeight, dividerStart, header, footer } = props;
  const count = items.length;
  const reorder = (from: number, to: number) => onReorder(moved(items, from, to));
  const { held, drag, reveal, scrollProps, headerProps } = useRowDrag(count, rowHeight, reorder);
  const shown = held ? moved(items, held.from, held.to) : items;

  const step = (from: number, rows: number) => {
    const to = within(from + rows, 0, count - 1);
    if (held || to === from) return;
    reorder(from, to);
    reveal(to);
  };

  const drawRow = (item: Item, index: number) => {
    const place = shown.indexOf(item);
    const isHeld = index === held?.from;
    return (
      <PlacedRow key={keyOf(item)} height={rowHeight} {...{ place, isHeld }}>
        {(top) => (
          <>
            {place > 0 && !isHeld && <Divider left={dividerStart} style={styles.divider} />}
            <View style={styles.contents}>{renderItem(item)}</View>
            <DragHandle
              {...drag}
              {...{ index, count }}
              label={labelOf(item)}
              grab={() => drag.grab(index, top)}
              moveBy={(rows) => step(index, rows)}
            />
          </>
        )}
      </PlacedRow>
    );
  };

  return (
    <ScrollView
      {...scrollProps}
      showsVerticalScrollIndicator={false}
      style={props.style}
      contentContainerStyle={props.contentContainerStyle}
    >
      <View {...headerProps}>{header}</View>
      {count > 0 && (
        <View role="list" style={[styles.card, { height: count * rowHeight }]}>
          {items.map(drawRow)}
        </View>
      )}
      {footer}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  card: { borderRadius: ROUND.medium, backgroundColor: Colors.light },
  row: { position: 'absolute', top: 0, start: 0, end: 0, flexDirection: 'row' },
  contents: { flex: 1 },
  divider: { position: 'absolute', top: 0, start: 0, end: 0 },
  lifted: {
    zIndex: 1,
    borderRadius: ROUND.medium,
    backgroundColor: Colors.light,
    boxShadow: '0 0 16px rgba(0, 0, 0, 0.15)',
  },
});
