/*
 * Lays pages out in a sideways scroll and marks the current one with dots. Scroll events go
 * through `scrolledFromStart`, which hides how phones and browsers count the offset, and are
 * divided by `snapToInterval` to give a page index. That index is the state that the dots are
 * drawn from. For correct dots `snapToInterval` must equal the real distance between pages; the
 * component doesn't measure it.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type NativeScrollEvent, type StyleProp, type ViewStyle } from 'react-native';
import { SidewaysScroll } from '@/components/sideways/SidewaysScroll';
import type { Id } from '@/core/types/common';
import { Colors } from '@/theme/colors';
import { SPACE_AROUND } from '@/theme/sizes';
import { scrolledFromStart } from './scrolled';

/**
 * Page ids serve as React keys for both the pages and the dots, so they must be unique within
 * `data`.
 */
interface Props<Page> {
  data: readonly Page[];
  renderItem: (page: { item: Page; index: number }) => ReactNode;
  /**
   * The width of the visible window. It doesn't size the pages, which bring their own width.
   */
  widthSlide?: number;
  /** The distance from one page to the next. */
  snapToInterval?: number;
  /**
   * Even when true, a single page gets no dots.
   */
  haveDots?: boolean;
  activeDot?: string;
  dots?: string;
  /**
   * Distance of the dots from the bottom of the outer view, over which they float.
   */
  dotBottom?: number;
  /** Rendered when there are no pages. */
  ListEmptyComponent?: ReactNode;
  style?: StyleProp<ViewStyle>;
  swiperStyle?: StyleProp<ViewStyle>;
}

/** Pages side by side. The customer swipes to the right for the next one. */
export const Swiper = <Page extends { id: Id }>({
  data,
  renderItem,
  widthSlide = 300,
  snapToInterval = 100,
  haveDots = true,
  activeDot = Colors.primary,
  dots = Colors.background,
  dotBottom = SPACE_AROUND.medium,
  ListEmptyComponent,
  style,
  swiperStyle,
}: Props<Page>) => {
  // The index last scrolled to. It may exceed the last page after `data` has shrunk, so rendering
  // uses `current` instead.
  const [scrolled, setScrolled] = useState(0);
  // If the third page was current (2) and one page is left, this gives 0. For an empty list it is
  // -1, but the return below comes before it is used.
  const current = Math.min(scrolled, data.length - 1);
  // Rounding moves the dot halfway between pages: with an interval of 328, an offset of 150 gives
  // 0 and 170 gives 1. The lower bound catches a negative offset from scrolling past the start.
  // Most events repeat the same index, and React then skips the update.
  const follow = ({ nativeEvent }: { nativeEvent: NativeScrollEvent }) =>
    setScrolled(Math.max(0, Math.round(scrolledFromStart(nativeEvent) / snapToInterval)));

  // `style` is applied here too, so the replacement stands where the pages would.
  if (!data.length) return <View style={style}>{ListEmptyComponent}</View>;
  // The dots are hidden from screen readers and let touches through, so a swipe that begins on
  // them still reaches the pages.
  return (
    <View style={style}>
      <SidewaysScroll
        tabIndex={0}
        pagingEnabled
        snapToInterval={snapToInterval}
        decelerationRate="fast"
        bounces={false}
        scrollEventThrottle={16}
        onScroll={follow}
        style={[{ width: widthSlide }, swiperStyle]}
      >
        {data.map((item, index) => (
          <View key={item.id}>{renderItem({ item, index })}</View>
        ))}
      </SidewaysScroll>
      {haveDots && data.length > 1 && (
        <View aria-hidden style={[styles.dots, { bottom: dotBottom }]}>
          {data.map(({ id }, index) => (
            <View
              key={id}
              testID={index === current ? 'current-dot' : undefined}
              style={[styles.dot, { backgroundColor: index === current ? activeDot : dots }]}
            />
          ))}
        </View>
      )}
    </View>
  );
};

/**
 * `start` and `end` at 0 stretch the row across the outer view, which lets `justifyContent` centre
 * the dots.
 */
const styles = StyleSheet.create({
  dots: {
    position: 'absolute',
    start: 0,
    end: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 2,
    pointerEvents: 'none',
  },
  dot: { width: 6, height: 6, borderRadius: 3 },
});
