import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { KeyboardAwareScrollView, type KeyboardAwareProps } from '@/components/keyboard/KeyboardAwareScrollView';
import { KeyboardSticky } from '@/components/keyboard/KeyboardSticky';
import { Loading } from '@/components/lottie/Loading';
import { useAppSelector } from '@/core/statestore/store';
import { isPale } from '@/core/util/colors';
import { Colors } from '@/theme/colors';
import { barHeight, SPACE_AROUND } from '@/theme/sizes';
import { DarkStatusBar } from './DarkStatusBar';

interface Props {
  bar?: ReactNode;
  /** How the page scrolls; false for one that doesn't, or has a list that does. */
  scroll?: KeyboardAwareProps | false;
  /** The row of buttons at the lower end. */
  footer?: ReactNode;
  /** No line above the footer. */
  plainFooter?: boolean;
  /** The tabs lie over the lower end of the page. */
  hasTab?: boolean;
  /** The page and its buttons wait. The bar doesn't, so a slow bank leaves a way back. */
  loading?: boolean;
  /** Lies over everything while the page is busy. */
  overlay?: ReactNode;
  backgroundColor?: string;
  children?: ReactNode;
}

/** Under the buttons while they stand on the keyboard. */
const ABOVE_KEYBOARD = SPACE_AROUND.medium;

/** What every page is made of: the bar, the page itself, and buttons that ride on the keyboard. */
export const Frame = ({
  bar,
  scroll = {},
  footer,
  plainFooter = false,
  hasTab = false,
  loading = false,
  overlay,
  backgroundColor = Colors.background,
  children,
}: Props) => {
  const inset = useAppSelector((state) => state.app.bottom);
  const [footerHeight, setFooterHeight] = useState(0);
  const paddingBottom = SPACE_AROUND.large + (hasTab ? barHeight(inset) : inset);
  // What only keeps the buttons off the lower edge of the screen goes under the keyboard.
  const tucked = paddingBottom - ABOVE_KEYBOARD;
  const coveredByFooter = footer ? footerHeight - tucked : 0;

  return (
    <View style={[styles.page, { backgroundColor }]}>
      {bar || (isPale(backgroundColor) && <DarkStatusBar />)}
      <View style={styles.body}>
        {scroll ? (
          <KeyboardAwareScrollView
            {...scroll}
            bottomOffset={coveredByFooter + (scroll.bottomOffset ?? 0)}
            covered={footer ? 0 : inset}
          >
            {children}
          </KeyboardAwareScrollView>
        ) : (
          <View style={styles.body}>{children}</View>
        )}
        {footer && (
          <KeyboardSticky
            offset={{ opened: tucked }}
            onLayout={({ nativeEvent }) => setFooterHeight(nativeEvent.layout.height)}
          >
            <View style={[styles.footer, !plainFooter && styles.line, { paddingBottom, backgroundColor }]}>
              {footer}
            </View>
          </KeyboardSticky>
        )}
        {loading && <Loading />}
      </View>
      {overlay}
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  body: { flex: 1 },
  footer: {
    flexDirection: 'row',
    justifyContent: 'center',
    paddingTop: SPACE_AROUND.large,
    paddingHorizontal: SPACE_AROUND.large,
  },
  line: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: Colors.shadow },
});
