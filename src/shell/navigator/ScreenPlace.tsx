import { NavigationContext } from '@react-navigation/native';
import { use, useLayoutEffect, type ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Boundary } from '@/components';
import { BackArrow } from '@/components/frame/BackArrow';
import { haste } from '@/core/haste';
import { useElapsed } from '@/core/hooks/useElapsed';
import { StillLoading } from '@/core/navigation/lazyScreen';
import { useAppSelector } from '@/core/statestore/store';
import { Colors } from '@/theme/colors';
import { barHeight, SPACE_AROUND } from '@/theme/sizes';
import { ScreenNotLoaded } from './ScreenNotLoaded';

/** A title bar without its title. The sign-in's pages and those of tabs have none with Back. */
const Bar = () => {
  const top = useAppSelector((state) => state.app.top);
  const screen = use(NavigationContext);
  const hasBack = screen?.getState().type === 'stack' && screen.canGoBack();
  return (
    hasBack && (
      <View style={[styles.bar, { height: barHeight(top), paddingTop: top }]}>
        <BackArrow />
      </View>
    )
  );
};

const Waiting = () => {
  const isLong = useElapsed();
  const isTab = use(NavigationContext)?.getState().type === 'tab';
  // The tabs above or below a page that arrives were in sight before, and can be pressed meanwhile.
  useLayoutEffect(() => (isTab ? undefined : haste.change), [isTab]);
  return (
    <>
      <Bar />
      <View style={styles.waiting}>
        {isLong && <ActivityIndicator color={Colors.button} accessibilityLabel="در حال باز شدن" />}
      </View>
    </>
  );
};

const excuse = (retry: () => void) => (
  <ScreenNotLoaded onRetry={retry} text="اگر پرداختی در جریان بود، پیش از تکرار آن، تراکنش‌های خود را ببینید." />
);

/** Wraps every screen, also while its code is loading. An error in one screen doesn't affect the others. */
export const ScreenPlace = ({ children }: { children: ReactNode }) => (
  <StillLoading value={Waiting}>
    <Boundary fallback={excuse}>{children}</Boundary>
  </StillLoading>
);

const styles = StyleSheet.create({
  waiting: { flex: 1, justifyContent: 'center' },
  bar: {
    alignItems: 'flex-start',
    justifyContent: 'center',
    paddingHorizontal: SPACE_AROUND.medium,
    backgroundColor: Colors.secondary,
  },
});
