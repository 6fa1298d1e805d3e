/*
 * Lays out items of any object type as square pictures in two columns, each with a status badge
 * over it. The caller's `tileOf` turns an item into picture, status and label, so nothing else
 * about the item is needed here. Loading is handled first, then a failure with nothing to show,
 * then the list, whose empty message covers a result without items.
 */
import { StyleSheet, View } from 'react-native';
import { CustomImage, EmptyScreen, ErrorWidgetContainer, FlatList, Loading, Press } from '@/components';
import { useAppSelector } from '@/core/statestore/store';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { Images } from '@/theme/images';
import { INNER_CARD_SPACE, ROUND, SPACE_AROUND } from '@/theme/sizes';
import type { Gift, GiftTemplate } from '../types';
import { designPicture } from './designFiles';
import { GiftStatus } from './GiftStatus';

/**
 * A status that `GiftStatus` has no badge for leaves the picture bare.
 */
interface Tile extends Pick<Gift, 'status'>, Pick<GiftTemplate, 'image'> {
  /** What a screen reader says in place of the picture. */
  label: string;
}

interface Props<Item> {
  data: readonly Item[];
  tileOf: (item: Item, index: number) => Tile;
  onItemPress: (item: Item) => void;
  emptyScreenMessage?: string;
  /**
   * Replaces the whole list even when there are items, so a reload that should keep them visible
   * belongs in `refreshing`.
   */
  loading: boolean;
  failed: boolean;
  onRetry: () => unknown;
  onEndReached?: () => unknown;
  onRefresh?: () => void;
  refreshing?: boolean;
}

/**
 * The cells' padding makes the gaps. Defined outside the component because a new function on each
 * render would be a new component type to React.
 */
const NoLine = () => null;

/** Designs or gifts as pictures, in two columns. */
export const GiftPreviewList = <Item extends object>({
  tileOf,
  onItemPress,
  emptyScreenMessage = 'هدیه‌ای برای نمایش وجود ندارد.',
  loading,
  failed,
  onRetry,
  ...list
}: Props<Item>) => {
  // Read before the early returns, since hooks have to run in the same order on every render.
  const inset = useAppSelector((state) => state.app.bottom);
  if (loading) {
    return (
      <View style={styles.room}>
        <Loading backgroundColor="transparent" />
      </View>
    );
  }
  // After a failure with items already loaded, such as one on a later page, they stay on screen
  // and no error is shown.
  if (failed && !list.data.length)
    return <ErrorWidgetContainer missing="فهرست" getData={() => void onRetry()} style={styles.error} />;

  const renderItem = ({ item, index }: { item: Item; index: number }) => {
    const { image, status, label } = tileOf(item, index);
    return (
      <View style={styles.cell}>
        <Press aria-label={label} onPress={() => onItemPress(item)} style={styles.tile}>
          <CustomImage source={designPicture(image)} width="100%" height="100%" resizeMode="cover" />
          <View style={styles.badge}>
            <GiftStatus status={status} />
          </View>
        </Press>
      </View>
    );
  };

  return (
    <FlatList.SimpleList
      {...list}
      numColumns={2}
      renderItem={renderItem}
      ItemSeparatorComponent={NoLine}
      ListEmptyComponent={<EmptyScreen source={Images.giftEmptyList} message={emptyScreenMessage} hasLottie={false} />}
      backgroundColor="transparent"
      style={styles.list}
      contentContainerStyle={[styles.grid, { paddingBottom: SPACE_AROUND.large + inset }]}
    />
  );
};

/**
 * Grid and cells have the same padding, so the margin at the sides is as wide as the gap between
 * two tiles.
 */
const styles = StyleSheet.create({
  room: { flex: 1 },
  error: { margin: SPACE_AROUND.medium, minHeight: 200 },
  list: { ...Common.noShadow, flexGrow: 1, borderRadius: 0, paddingBottom: 0 },
  grid: { flexGrow: 1, padding: SPACE_AROUND.xSmall },
  cell: { width: '50%', padding: SPACE_AROUND.xSmall },
  tile: {
    ...Common.shadow,
    aspectRatio: 1,
    borderRadius: ROUND.medium,
    overflow: 'hidden',
    backgroundColor: Colors.light,
  },
  badge: { position: 'absolute', top: 0, start: 0, end: 0, padding: INNER_CARD_SPACE.xSmall },
});
