import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/statestore/store';
import { SPACE_AROUND } from '@/theme/sizes';

/**
 * The camera or the signature pad fills the space below the instructions. On a short screen the instructions scroll.
 */
export const CapturePage = ({ info, children }: { info: ReactNode; children?: ReactNode }) => {
  const bottom = useAppSelector((state) => state.app.bottom);
  return (
    <>
      <ScrollView tabIndex={0} alwaysBounceVertical={false} style={styles.info} contentContainerStyle={styles.words}>
        {info}
      </ScrollView>
      <View style={[styles.stage, { marginBottom: SPACE_AROUND.medium + bottom }]}>{children}</View>
    </>
  );
};

const styles = StyleSheet.create({
  info: { flexGrow: 0, flexShrink: 1, marginBottom: SPACE_AROUND.xSmall },
  words: { padding: SPACE_AROUND.medium, paddingBottom: SPACE_AROUND.xSmall },
  stage: { flex: 1, minHeight: 254, gap: SPACE_AROUND.medium },
});
