import { useContext, useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { GrayButton } from '@/components/button/GrayButton';
import { UnderLock } from '@/components/input/UnderLock';
import { Loading } from '@/components/lottie/Loading';
import { Notice } from '@/components/notice/Notice';
import { PdfPages } from '@/platform/pdf';
import { Colors } from '@/theme/colors';

interface Props {
  /** Returned by `fileAddress`. */
  uri: string;
  title?: string;
  style?: StyleProp<ViewStyle>;
}

const Document = ({ uri, title }: { uri: string; title: string }) => {
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  const isUnderLock = useContext(UnderLock);
  if (state === 'failed') {
    return (
      <Notice title="فایل باز نشد" text="اتصال اینترنت را بررسی کنید و دوباره تلاش کنید.">
        <GrayButton label="تلاش مجدد" onPress={() => setState('loading')} style={styles.button} />
      </Notice>
    );
  }
  return (
    <>
      <PdfPages
        uri={uri}
        title={title}
        isUnderLock={isUnderLock}
        onLoad={() => setState('shown')}
        onError={() => setState('failed')}
        withoutViewer={(save) => (
          <Notice title={title} text="این مرورگر فایل را نمایش نمی‌دهد. برای خواندن، آن را دریافت کنید.">
            <GrayButton label="دریافت فایل" onPress={save} style={styles.button} />
          </Notice>
        )}
      />
      {state === 'loading' && <Loading />}
    </>
  );
};

/** Shows the pages of a PDF from the bank. It fills the box around it. */
export const PdfViewer = ({ uri, title = 'سند', style }: Props) => (
  <View style={[styles.box, style]}>
    <Document key={uri} uri={uri} title={title} />
  </View>
);

const styles = StyleSheet.create({
  box: { flex: 1, backgroundColor: Colors.light },
  button: { flex: 1 },
});
