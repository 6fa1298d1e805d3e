import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Bar, Press, Swiper } from '@/components';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { INNER_CARD_SPACE, ROUND, SMALL_WIDGET_HEIGHT } from '@/theme/sizes';
import { useTileWidth } from './useTileWidth';

interface Props {
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  pressedStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A small widget's area with centred content, without background or shadow: one page of a `TileCarousel`. */
export const Slide = ({ onPress, style, pressedStyle, children }: Props) => {
  const look = [styles.slide, { width: useTileWidth() }, style];
  return onPress ? (
    <Press onPress={onPress} pressedStyle={pressedStyle} style={look}>
      {children}
    </Press>
  ) : (
    <View style={look}>{children}</View>
  );
};

/** The white card of a widget that takes half of Home's width. */
export const Tile = ({ style, ...others }: Props) => <Slide {...others} style={[styles.card, style]} />;

export const TileSkeleton = () => (
  <Tile style={styles.waiting}>
    <Bar width={64} height={64} radius={32} style={styles.circle} />
    <Bar width={107} height={12} />
    <Bar width={107} height={12} />
  </Tile>
);

interface CarouselProps<Item> {
  items: readonly Item[];
  /** Returns a `Slide`. */
  renderItem: (item: Item) => ReactNode;
  haveDots?: boolean;
}

/**
 * A tile with slides that are swiped one at a time. Their keys are positions, since the server's ids may be missing or
 * repeated.
 */
export const TileCarousel = <Item,>({ items, renderItem, haveDots = false }: CarouselProps<Item>) => {
  const width = useTileWidth();
  return (
    <Swiper
      data={items.map((value, id) => ({ id, value }))}
      renderItem={({ item }) => renderItem(item.value)}
      widthSlide={width}
      snapToInterval={width}
      haveDots={haveDots}
      dots={Colors.shadow}
      dotBottom={INNER_CARD_SPACE.xSmall}
      style={[styles.carousel, styles.card, { width }]}
    />
  );
};

const styles = StyleSheet.create({
  carousel: { height: SMALL_WIDGET_HEIGHT },
  slide: { height: SMALL_WIDGET_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  card: { ...Common.shadow, borderRadius: ROUND.medium, backgroundColor: Colors.light, overflow: 'hidden' },
  waiting: { gap: INNER_CARD_SPACE.xSmall },
  circle: { marginBottom: INNER_CARD_SPACE.xSmall },
});
