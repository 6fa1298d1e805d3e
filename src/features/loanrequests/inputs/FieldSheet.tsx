/*
 * Provides a bottom sheet and the hook that controls it. The caller passes the hook's ref to
 * FieldSheet, and from then on open, close and the header's close button all act on that one ref.
 */
import { useRef, type ReactNode, type RefObject } from 'react';
import { StyleSheet } from 'react-native';
import { DetailHeader, NewModalSheet, type SheetHandle } from '@/components';
import { keyboard } from '@/platform/keyboard';
import { SPACE_AROUND } from '@/theme/sizes';

const SNAP_POINTS = ['55%', '90%'];

export function useFieldSheet() {
  const sheet = useRef<SheetHandle>(null);
  // The keyboard is dismissed first, so that it doesn't cover the sheet. While no sheet is mounted
  // the ref is null, and presenting does nothing.
  const open = () => {
    keyboard.dismiss();
    sheet.current?.present();
  };
  return { sheet, open, close: () => sheet.current?.dismiss() };
}

interface Props {
  sheet: RefObject<SheetHandle | null>;
  title?: string | null;
  children: ReactNode;
}

/** The sheet in which a field's value is chosen. */
export const FieldSheet = ({ sheet, title, children }: Props) => (
  <NewModalSheet
    ref={sheet}
    snapPoints={SNAP_POINTS}
    index={0}
    indicator={false}
    scrollable
    contentContainerStyle={styles.content}
    headerComponent={<DetailHeader title={title ?? ''} onClose={() => sheet.current?.dismiss()} />}
  >
    {children}
  </NewModalSheet>
);

const styles = StyleSheet.create({
  content: { padding: SPACE_AROUND.medium },
});
