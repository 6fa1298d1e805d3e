import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { EmptyScreen, FlatList, Loading, PaymentLayout } from '@/components';
import type { useCurrent } from '@/core/hooks/useCurrent';
import { useReturn } from '@/core/hooks/useReturn';
import { useAppSelector } from '@/core/statestore/store';
import { Images } from '@/theme/images';
import { SPACE_AROUND } from '@/theme/sizes';
import { Failure } from './Failure';

interface Props<Row> {
  title: string;
  list: ReturnType<typeof useCurrent<Row[]>>;
  renderCard: (row: Row) => ReactElement;
  head?: ReactElement;
  /** Shown if the bank has answered with an empty list. */
  empty: ReactElement;
  /** The page's sheets. */
  children?: ReactNode;
}

const Gap = () => <View style={styles.gap} />;

export const EmptyList = ({ message }: { message: string }) => (
  <EmptyScreen source={Images.emptyList} width={150} height={150} hasLottie={false} message={message} />
);

/**
 * A page with cards from the bank. They load again when the customer returns, since the page that a card opens may
 * change it.
 */
export const CardsPage = <Row extends object>({ title, list, renderCard, head, empty, children }: Props<Row>) => {
  const { data, loading, failed, reload } = list;
  const inset = useAppSelector((state) => state.app.bottom);
  useReturn(reload);
  return (
    <PaymentLayout title={title} hasBack activeScroll={false}>
      {failed && !loading ? (
        <Failure retry={reload} />
      ) : (
        <FlatList.SimpleList
          data={data}
          renderItem={({ item }) => renderCard(item)}
          ItemSeparatorComponent={Gap}
          ListHeaderComponent={head}
          ListEmptyComponent={loading ? null : empty}
          backgroundColor="transparent"
          style={styles.list}
          contentContainerStyle={[styles.cards, { paddingBottom: SPACE_AROUND.large + inset }]}
        />
      )}
      {loading && <Loading />}
      {children}
    </PaymentLayout>
  );
};

const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingBottom: 0, borderRadius: 0, boxShadow: 'none' },
  cards: { flexGrow: 1, padding: SPACE_AROUND.medium },
  gap: { height: SPACE_AROUND.medium },
});
