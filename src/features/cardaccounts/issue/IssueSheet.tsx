import type { ComponentProps, ReactNode, RefObject } from 'react';
import { StyleSheet } from 'react-native';
import { DetailHeader, NewModalSheet, type SheetHandle } from '@/components';
import { useAppSelector } from '@/core/statestore/store';
import { SPACE_AROUND } from '@/theme/sizes';

export type SheetRef = RefObject<SheetHandle | null>;

interface Props extends Pick<
  ComponentProps<typeof NewModalSheet>,
  'snapPoints' | 'style' | 'contentContainerStyle' | 'onChange'
> {
  modalRef: SheetRef;
  title: string;
  subtitle?: string;
  /** Side by side, under what scrolls. */
  buttons?: ReactNode;
  children: ReactNode;
}

/** The sheets of ordering a card: a title, contents that scroll, perhaps buttons. */
export const IssueSheet = ({ modalRef, title, subtitle, buttons, contentContainerStyle, ...sheet }: Props) => {
  const inset = useAppSelector((state) => state.app.bottom);
  return (
    <NewModalSheet
      {...sheet}
      ref={modalRef}
      index={0}
      indicator={false}
      scrollable
      contentContainerStyle={[
        styles.content,
        { paddingBottom: SPACE_AROUND.medium + (buttons ? 0 : inset) },
        contentContainerStyle,
      ]}
      headerComponent={<DetailHeader title={title} subtitle={subtitle} onClose={() => modalRef.current?.dismiss()} />}
      stickyFooter
      stickyFooterStyle={styles.footer}
      keyboardOffset={{ closed: inset, opened: 0 }}
      footerButtons={buttons}
    />
  );
};

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: SPACE_AROUND.medium, padding: SPACE_AROUND.medium },
  footer: { flexDirection: 'row', gap: SPACE_AROUND.medium, padding: SPACE_AROUND.medium },
});
