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
  /** The props of the scroll view; false for a page that doesn't scroll, or contains a list that does. */
  scroll?: KeyboardAwareProps | false;
  /** The buttons at the bottom of the page. */
  footer?: ReactNode;
  /** Leaves out the line above the footer. */
  plainFooter?: boolean;
  /** The tab bar covers the bottom of the page. */
  hasTab?: boolean;
  /**
   * Covers the page and its buttons while loading. The title bar stays free, so the customer can go back if the bank is
   * slow.
   */
  loading?: boolean;
  /** Rendered over everything while the page is busy. */
  overlay?: ReactNode;
  backgroundColor?: string;
  children?: ReactNode;
}

/** The space between the buttons and the open keyboard. */
const ABOVE_KEYBOARD = SPACE_AROUND.medium;

/** The basis of all page layouts: the title bar, the page itself, and buttons that stay above the keyboard. */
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
  // The part of the footer's padding that keeps the buttons off the bottom of the screen. It is moved under the open
  // keyboard.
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
