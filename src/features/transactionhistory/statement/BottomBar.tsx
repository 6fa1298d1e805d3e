import { BlurView } from 'expo-blur';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/statestore/store';
import { os } from '@/platform/os';
import { Colors } from '@/theme/colors';
import { FIXED_DEPOSIT_FOOTER, SPACE_AROUND } from '@/theme/sizes';

/** A bar over the lower end of a list, with a summary of it. */
export const BottomBar = ({ children }: { children: ReactNode }) => {
  const inset = useAppSelector((state) => state.app.bottom);
  return (
    <View style={[styles.bar, os !== 'ios' && styles.plain, { paddingBottom: inset }]}>
      {os === 'ios' && <BlurView tint="light" intensity={80} style={StyleSheet.absoluteFill} />}
      <View style={styles.row}>{children}</View>
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    start: 0,
    end: 0,
    bottom: 0,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Colors.shadow,
  },
  plain: { backgroundColor: Colors.light },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACE_AROUND.xSmall,
    minHeight: FIXED_DEPOSIT_FOOTER,
    paddingHorizontal: SPACE_AROUND.medium,
  },
});
