import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { CustomText, Press } from '@/components';
import { NotLoaded } from '@/core/navigation/lazyScreen';
import { Colors } from '@/theme/colors';
import { FontSize, SmallPrint } from '@/theme/fonts';
import { INNER_CARD_SPACE, ROUND } from '@/theme/sizes';

const Retry = ({ onRetry }: { onRetry: () => void }) => (
  <Press onPress={onRetry} style={styles.cover}>
    <CustomText {...SmallPrint} textMessage="اتصال اینترنت را بررسی کنید." color={Colors.lightDark} centred />
    <CustomText textMessage="تلاش مجدد" color={Colors.secondary} fontSize={FontSize.xSmall} />
  </Press>
);

/**
 * Wraps a widget's `lazyScreen`. If its code can't be loaded, the retry button covers only the parent view, not the
 * whole page.
 */
export const LazyPart = ({ children }: { children: ReactNode }) => <NotLoaded value={Retry}>{children}</NotLoaded>;

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: INNER_CARD_SPACE.xSmall,
    padding: INNER_CARD_SPACE.xSmall,
    borderRadius: ROUND.medium,
    backgroundColor: Colors.light,
  },
});
