import { useEffect, useState, type ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { StillLoading } from '@/core/navigation/lazyScreen';
import { Colors } from '@/theme/colors';

/** Most screens come sooner, and a sign that only flickers disturbs. */
const PATIENCE_MS = 400;

const Waiting = () => {
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLong(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={styles.waiting}>
      {isLong && <ActivityIndicator color={Colors.button} accessibilityLabel="در حال باز شدن" />}
    </View>
  );
};

/** What every screen stands in, while its code is on its way too. */
export const ScreenPlace = ({ children }: { children: ReactNode }) => (
  <StillLoading value={Waiting}>{children}</StillLoading>
);

const styles = StyleSheet.create({ waiting: { flex: 1, justifyContent: 'center' } });
