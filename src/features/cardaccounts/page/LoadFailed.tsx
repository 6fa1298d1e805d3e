import { StyleSheet } from 'react-native';
import { GrayButton, Notice } from '@/components';

export const LoadFailed = ({ title, retry }: { title: string; retry: () => unknown }) => (
  <Notice title={title} text="لطفا دوباره تلاش کنید.">
    <GrayButton label="تلاش مجدد" onPress={retry} style={styles.retry} />
  </Notice>
);

const styles = StyleSheet.create({
  retry: { flex: 1 },
});
