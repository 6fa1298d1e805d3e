import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { SPACE_AROUND } from '@/theme/sizes';
import { DetailHeader } from './DetailHeader';
import { NewModalSheet } from './NewModalSheet';
import type { SheetHandle, SheetProps } from './types';

interface Props extends Omit<
  SheetProps,
  'headerComponent' | 'footerButtons' | 'stickyFooter' | 'stickyFooterStyle' | 'keyboardOffset'
> {
  ref?: Ref<SheetHandle>;
  getRef?: (handle: SheetHandle) => void;
  title?: string;
  subtitle?: string;
  /** Stays below the contents, and above the keyboard. */
  footer?: ReactNode;
  /** A request is running: the sheet can't be closed. */
  busy?: boolean;
  /** The sheet can't be closed by dragging it or pressing beside it, only with its close button and Back. */
  stays?: boolean;
  /** Called by the close button instead of closing the sheet. */
  onClose?: () => void;
  backgroundColor?: string;
}

/** A sheet with a title and a close button, contents that scroll, and perhaps buttons below them. */
export const TitledSheet = ({
  title,
  subtitle,
  footer,
  busy = false,
  stays = false,
  onClose,
  backgroundColor,
  style,
  contentContainerStyle,
  ...sheet
}: Props) => (
  <NewModalSheet
    index={0}
    indicator={false}
    scrollable
    backHandler={!busy}
    enablePanDownToClose={!busy && !stays}
    pressBehavior={busy || stays ? 'none' : 'close'}
    {...sheet}
    style={[backgroundColor !== undefined && { backgroundColor }, style]}
    contentContainerStyle={[styles.content, contentContainerStyle]}
    headerComponent={<DetailHeader title={title} subtitle={subtitle} disabled={busy} onClose={onClose} />}
    footerButtons={footer && <View style={styles.footer}>{footer}</View>}
  />
);

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: SPACE_AROUND.medium, padding: SPACE_AROUND.medium },
  footer: { padding: SPACE_AROUND.medium },
});
