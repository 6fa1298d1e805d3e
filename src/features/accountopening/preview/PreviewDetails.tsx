import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { Details } from '@/components';
import { SPACE_AROUND } from '@/theme/sizes';

/** Labels with their values at the far end. A row without a value is left out. */
export const PreviewDetails = ({ details }: Pick<ComponentProps<typeof Details>, 'details'>) => (
  <Details details={details} titleFlex={2} style={styles.row} valueStyle={styles.value} />
);

const styles = StyleSheet.create({
  row: { alignItems: 'flex-start', gap: SPACE_AROUND.xSmall },
  value: { justifyContent: 'flex-end' },
});
