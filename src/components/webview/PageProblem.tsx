import { StyleSheet, View } from 'react-native';
import { GrayButton } from '@/components/button/GrayButton';
import { Notice } from '@/components/notice/Notice';

/** Covers a web page that can't be shown. */
export const PageProblem = ({ onRetry }: { onRetry?: () => void }) => (
  <View style={StyleSheet.absoluteFill}>
    <Notice title="صفحه باز نشد" text={onRetry ? 'چند لحظه بعد دوباره تلاش کنید.' : 'نشانی این صفحه در دسترس نیست.'}>
      {onRetry && <GrayButton label="تلاش مجدد" onPress={onRetry} style={{ flex: 1 }} />}
    </Notice>
  </View>
);
