import { useState, type ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import type { ListPart } from './drawPart';
import { SimpleList } from './SimpleList';
import { SwipeRow } from './SwipeRow';

interface Props<Row extends { id: string | number }> {
  data?: readonly Row[];
  Items: ComponentType<{ item: Row }>;
  /** Drawn only above rows. */
  ListHeaderComponent?: ListPart;
  left?: number;
  /** The row that can't be deleted, as this very phone in a list of phones. */
  currentIndex?: number;
  /** Deletes a row; taking it out of `data` is the caller's. A promise keeps further presses off until it is settled. */
  terminate: (id: Row['id']) => unknown;
}

/** A list whose rows slide aside to be deleted. */
export const SwipeList = <Row extends { id: string | number }>({
  data,
  Items,
  ListHeaderComponent,
  left = 42,
  currentIndex,
  terminate,
}: Props<Row>) => {
  const [open, setOpen] = useState<Row['id']>();
  return (
    <SimpleList
      data={data}
      renderItem={({ item, index }) =>
        index === currentIndex ? (
          <Items item={item} />
        ) : (
          <SwipeRow
            isOpen={open === item.id}
            setOpen={(opens) => setOpen((before) => (opens ? item.id : before === item.id ? undefined : before))}
            onDelete={() => terminate(item.id)}
          >
            <Items item={item} />
          </SwipeRow>
        )
      }
      ListHeaderComponent={data?.length ? ListHeaderComponent : undefined}
      left={left}
      dividerStyle={styles.divider}
      style={styles.list}
    />
  );
};

const styles = StyleSheet.create({
  // A row that slides would cover a line without a height.
  divider: { minHeight: 1 },
  list: { paddingBottom: 0 },
});
