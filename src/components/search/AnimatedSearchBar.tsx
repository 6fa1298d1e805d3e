import { cloneElement, isValidElement, useState, type ReactNode } from 'react';
import {
  Animated,
  StyleSheet,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { SectionList, type SectionListProps } from '@/components/list/SectionList';
import { RefreshControl } from '@/components/refresh/RefreshControl';
import { drivenByPhone } from '@/theme/motion';
import { SPACE_AROUND } from '@/theme/sizes';
import { SearchComponent } from './SearchComponent';

interface Props {
  /**
   * A `SectionList` scrolls itself, so that it renders only the visible rows. Anything else is put into a scroll view.
   */
  children: ReactNode;
  /** The text in the search field. */
  search: string;
  onSearch: (text: string) => void;
  refreshing?: boolean;
  onRefresh?: () => void;
  onMomentumScrollEnd?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  containerStyle?: StyleProp<ViewStyle>;
}

const isList = (children: ReactNode) =>
  isValidElement<SectionListProps<object>>(children) && children.type === SectionList && children;

/** A page under a search field, which hides when the customer scrolls down and comes back when they scroll up. */
export const AnimatedSearchBar = ({
  children,
  search,
  onSearch,
  refreshing = false,
  onRefresh,
  onMomentumScrollEnd,
  containerStyle,
}: Props) => {
  const [offset] = useState(() => new Animated.Value(0));
  const [clampedScroll] = useState(() => {
    // While the page is pulled down beyond its top, the offset is negative. That doesn't count as scrolling.
    const moved = offset.interpolate({ inputRange: [0, 1], outputRange: [0, 1], extrapolateLeft: 'clamp' });
    return Animated.diffClamp(moved, 0, 50);
  });

  const list = isList(children);
  const scrolls = {
    onScroll: Animated.event<NativeScrollEvent>([{ nativeEvent: { contentOffset: { y: offset } } }], {
      ...drivenByPhone,
      listener: list ? list.props.onScroll : undefined,
    }),
    onMomentumScrollEnd,
  };

  return (
    <View style={styles.page}>
      <SearchComponent clampedScroll={clampedScroll} text={search} onSearch={onSearch} />
      {list ? (
        cloneElement(list, {
          ...scrolls,
          refreshing,
          onRefresh,
          topSpace: SPACE_AROUND.xLarge,
          contentContainerStyle: [list.props.contentContainerStyle, styles.end, containerStyle],
        })
      ) : (
        <Animated.ScrollView
          {...scrolls}
          scrollEventThrottle={16}
          nestedScrollEnabled
          contentInsetAdjustmentBehavior="automatic"
          showsVerticalScrollIndicator={false}
          refreshControl={
            onRefresh && (
              <RefreshControl refreshing={refreshing} onRefresh={onRefresh} progressViewOffset={SPACE_AROUND.xLarge} />
            )
          }
          contentContainerStyle={[styles.top, styles.end, containerStyle]}
        >
          {children}
        </Animated.ScrollView>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  top: { paddingTop: SPACE_AROUND.xLarge },
  end: { paddingBottom: 80 },
});
