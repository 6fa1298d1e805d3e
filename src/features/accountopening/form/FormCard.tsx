import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FlatListHeader } from '@/components';
import { Common } from '@/theme/common';
import { SPACE_AROUND } from '@/theme/sizes';

export const FormCard = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={[Common.cardContainer, styles.card]}>
    <FlatListHeader title={title} marginLeft={0} />
    <View style={styles.fields}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  card: { paddingTop: 0, paddingHorizontal: 0, paddingBottom: SPACE_AROUND.medium },
  fields: { gap: SPACE_AROUND.medium, paddingHorizontal: SPACE_AROUND.medium },
});
