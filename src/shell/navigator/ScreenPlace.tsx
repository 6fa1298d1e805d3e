import { useEffect, useState, type ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Boundary } from '@/components';
import { front } from '@/components/press/front';
import { StillLoading } from '@/core/navigation/lazyScreen';
import { Colors } from '@/theme/colors';
import { ScreenNotLoaded } from './ScreenNotLoaded';

/** Most screens load sooner, and a spinner that appears only for a moment is disturbing. */
const PATIENCE_MS = 400;

const Waiting = () => {
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLong(true), PATIENCE_MS);
    return () => {
      clearTimeout(timer);
      front.change();
    };
  }, []);
  return (
    <View style={styles.waiting}>
      {isLong && <ActivityIndicator color={Colors.button} accessibilityLabel="در حال باز شدن" />}
    </View>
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

const styles = StyleSheet.create({ waiting: { flex: 1, justifyContent: 'center' } });
