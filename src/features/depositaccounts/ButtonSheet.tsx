import type { ReactNode, RefObject } from 'react';
import { StyleSheet } from 'react-native';
import { Button, DetailHeader, NewModalSheet, type SheetHandle } from '@/components';
import { useAppSelector } from '@/core/statestore/store';
import { SPACE_AROUND } from '@/theme/sizes';

export type SheetRef = RefObject<SheetHandle | null>;

interface Props {
  sheet: SheetRef;
  title: string;
  height: `${number}%`;
  buttonLabel?: string;
  onButtonPress: () => unknown;
  disabled?: boolean;
  /** Its request is running: it can't be closed. */
  busy?: boolean;
  backgroundColor?: string;
  onDismiss?: () => void;
  children: ReactNode;
}

/** A sheet with a title above and one button below. */
export const ButtonSheet = ({
  sheet,
  title,
  height,
  buttonLabel = 'تایید',
  onButtonPress,
  disabled,
  busy = false,
  backgroundColor,
  onDismiss,
  children,
}: Props) => {
  const inset = useAppSelector((state) => state.app.bottom);
  const ground = backgroundColor ? { backgroundColor } : undefined;
  return (
    <NewModalSheet
      ref={sheet}
      index={0}
      snapPoints={[height]}
      indicator={false}
      scrollable
      style={ground}
      contentContainerStyle={styles.content}
      backHandler={!busy}
      enablePanDownToClose={!busy}
      pressBehavior={busy ? 'none' : 'close'}
      onDismiss={onDismiss}
      headerComponent={<DetailHeader title={title} disabled={busy} onClose={() => sheet.current?.dismiss()} />}
      stickyFooter
      stickyFooterStyle={[styles.footer, ground]}
      keyboardOffset={{ closed: inset, opened: 0 }}
      footerButtons={<Button buttonLabel={buttonLabel} onSubmit={onButtonPress} disabled={disabled} isLoading={busy} />}
    >
      {children}
    </NewModalSheet>
  );
};

const styles = StyleSheet.create({
  content: { gap: SPACE_AROUND.medium, padding: SPACE_AROUND.medium },
  footer: { padding: SPACE_AROUND.medium },
});
