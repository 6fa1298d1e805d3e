import { StyleSheet } from 'react-native';
import { ErrorWidgetContainer } from '@/components';
import { SPACE_AROUND } from '@/theme/sizes';

export const LoadFailed = ({ missing, retry }: { missing: string; retry: () => unknown }) => (
  <ErrorWidgetContainer missing={missing} getData={retry} style={styles.box} />
);

const styles = StyleSheet.create({
  box: { margin: SPACE_AROUND.medium },
});
