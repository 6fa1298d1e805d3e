import type { ReactNode, RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { useAppSelector } from '@/core/statestore/store';
import { SPACE_AROUND } from '@/theme/sizes';
import { DetailHeader } from './DetailHeader';
import { NewModalSheet } from './NewModalSheet';
import type { SheetHandle } from './types';

export type SheetRef = RefObject<SheetHandle | null>;

interface Props {
  sheet: SheetRef;
  title: string;
  subtitle?: string;
  height: `${number}%`;
  buttonLabel?: string;
  onButtonPress: () => unknown;
  disabled?: boolean;
  /** Its request is running: it can't be closed. */
  busy?: boolean;
  /** A drag or a press beside it doesn't close it: its close button and Back do. */
  stays?: boolean;
  /** Stands after the button. */
  secondButton?: ReactNode;
  backgroundColor?: string;
  onDismiss?: () => void;
  children: ReactNode;
}

/** A sheet with a title above and one button below. */
export const ButtonSheet = ({
  sheet,
  title,
  subtitle,
  height,
  buttonLabel = 'تایید',
  onButtonPress,
  disabled,
  busy = false,
  stays = false,
  secondButton,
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
      enablePanDownToClose={!busy && !stays}
      pressBehavior={busy || stays ? 'none' : 'close'}
      onDismiss={onDismiss}
      headerComponent={
        <DetailHeader title={title} subtitle={subtitle} disabled={busy} onClose={() => sheet.current?.dismiss()} />
      }
      stickyFooter
      stickyFooterStyle={[styles.footer, ground]}
      keyboardOffset={{ closed: inset, opened: 0 }}
      footerButtons={
        <View style={styles.buttons}>
          <Button
            buttonLabel={buttonLabel}
            // The button acts a moment after its press: by then the customer may have closed the sheet.
            onSubmit={() => sheet.current?.isOpen() && onButtonPress()}
            disabled={disabled}
            isLoading={busy}
            wrapperStyle={styles.button}
          />
          {secondButton}
        </View>
      }
    >
      {children}
    </NewModalSheet>
  );
};

const styles = StyleSheet.create({
  content: { gap: SPACE_AROUND.medium, padding: SPACE_AROUND.medium },
  buttons: { flexDirection: 'row', gap: SPACE_AROUND.small },
  button: { flex: 3 },
  footer: { padding: SPACE_AROUND.medium },
});
