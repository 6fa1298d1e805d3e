import { StyleSheet, View } from 'react-native';
import { EmptyScreen, GrayButton } from '@/components';
import { Images } from '@/theme/images';
import { SPACE_AROUND } from '@/theme/sizes';

/** Shown in place of a page that couldn't be loaded. */
export const Failure = ({ retry }: { retry: () => unknown }) => (
  <View role="alert" style={styles.page}>
    <EmptyScreen
      hasLottie={false}
      source={Images.error}
      height={144}
      message="مشکلی پیش آمده"
      message2="لطفا دقایقی بعد مجددا تلاش کنید."
      style={styles.words}
    />
    <GrayButton label="تلاش مجدد" onPress={retry} style={styles.retry} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: SPACE_AROUND.medium },
  words: { flex: 0, flexBasis: 'auto' },
  retry: { paddingHorizontal: SPACE_AROUND.large },
});
