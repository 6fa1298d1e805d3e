import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, type ReactNode, type RefObject } from 'react';
import { View, type ScrollView } from 'react-native';
import { RefreshControl } from '@/components/refresh/RefreshControl';
import { useAppSelector } from '@/core/statestore/store';
import { SPACE_AROUND } from '@/theme/sizes';
import { Frame } from './Frame';
import { toTop } from './toTop';

interface Props {
  refreshing?: boolean;
  onRefresh?: () => void;
  /** Called with the ref of the scroll view, for pages that scroll from their own code. */
  getScrollRef?: (scroller: RefObject<ScrollView | null>) => void;
  loading?: boolean;
  children?: ReactNode;
}

/** The height of the tab bar above the safe area, including its shadow. */
const TABS = 74;

/**
 * The page of a tab, under a title bar that the tab renders itself. It scrolls back to the top whenever it is shown
 * again.
 */
export const ScreenLayout = ({ refreshing = false, onRefresh, getScrollRef, loading = false, children }: Props) => {
  const bar = useAppSelector((state) => state.app.heightHeader);
  const scroller = useRef<ScrollView>(null);
  useFocusEffect(useCallback(() => toTop(scroller.current), []));
  useEffect(() => getScrollRef?.(scroller));

  return (
    <Frame
      bar={<View style={{ height: bar }} />}
      scroll={{
        ref: scroller,
        refreshControl: <RefreshControl refreshing={refreshing} onRefresh={onRefresh} />,
        contentContainerStyle: {
          paddingTop: SPACE_AROUND.medium,
          paddingHorizontal: SPACE_AROUND.medium,
          paddingBottom: TABS + SPACE_AROUND.medium,
        },
      }}
      loading={loading}
    >
      {children}
    </Frame>
  );
};
