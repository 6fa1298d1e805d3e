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
  /** Takes what holds the scroller, for pages that scroll by themselves. */
  getScrollRef?: (scroller: RefObject<ScrollView | null>) => void;
  loading?: boolean;
  children?: ReactNode;
}

/** How far the tabs reach above the safe area, with room for their shadow. */
const TABS = 74;

/** A tab's page under a bar of its own. It begins at its top whenever it is shown again. */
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
