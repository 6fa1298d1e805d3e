import type { ReactNode, RefObject } from 'react';
import { StyleSheet } from 'react-native';
import { Button, DetailHeader, NewModalSheet, type SheetHandle } from '@/components';
import { SPACE_AROUND } from '@/theme/sizes';
import type { CardSecrets } from './useCardSecrets';

interface Props {
  modalRef: RefObject<SheetHandle | null>;
  title: string;
  subtitle?: string;
  buttonLabel?: string;
  secrets: CardSecrets;
  isSending: boolean;
  onSubmit: () => unknown;
  /** The fields. */
  children: ReactNode;
}

/** Asks for a card's secrets, and forgets them when it closes. */
export const SecretsSheet = ({
  modalRef,
  title,
  subtitle,
  buttonLabel = 'تایید و انجام',
  secrets,
  isSending,
  onSubmit,
  children,
}: Props) => (
  <NewModalSheet
    ref={modalRef}
    snapPoints={['80%']}
    scrollable
    contentContainerStyle={styles.fields}
    onDismiss={secrets.forget}
    headerComponent={<DetailHeader title={title} subtitle={subtitle} onClose={() => modalRef.current?.dismiss()} />}
    stickyFooter
    footerButtons={<Button buttonLabel={buttonLabel} isLoading={isSending} onSubmit={onSubmit} />}
    stickyFooterStyle={styles.footer}
  >
    {children}
  </NewModalSheet>
);

const styles = StyleSheet.create({
  fields: { gap: SPACE_AROUND.medium, padding: SPACE_AROUND.medium },
  footer: { padding: SPACE_AROUND.medium },
});
