import { StyleSheet } from 'react-native';
import { ErrorWidgetContainer } from '@/components';
import { SPACE_AROUND } from '@/theme/sizes';

export const LoadFailed = ({ title, retry }: { title: string; retry: () => unknown }) => (
  <ErrorWidgetContainer text={title} getData={retry} style={styles.box} />
);

const styles = StyleSheet.create({
  box: { margin: SPACE_AROUND.medium },
});
