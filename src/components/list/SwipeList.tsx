import { useState, type ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import type { ListPart } from './drawPart';
import { SimpleList } from './SimpleList';
import { SwipeRow } from './SwipeRow';

interface Props<Row extends { id: string | number }> {
  data?: readonly Row[];
  Items: ComponentType<{ item: Row }>;
  /** Rendered only if there are rows. */
  ListHeaderComponent?: ListPart;
  left?: number;
  /** The index of the row that can't be deleted, such as the customer's own phone in a list of devices. */
  currentIndex?: number;
  /**
   * Deletes a row. The caller removes it from `data`. If it returns a promise, further presses are ignored until that
   * settles.
   */
  terminate: (id: Row['id']) => unknown;
}

/** A list whose rows are swiped aside to delete them. */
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
  // Without a height the line would be covered while a row slides.
  divider: { minHeight: 1 },
  list: { paddingBottom: 0 },
});
