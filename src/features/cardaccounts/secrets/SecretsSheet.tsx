import type { ReactNode } from 'react';
import { ButtonSheet, type SheetRef } from '@/components';
import type { CardSecrets } from './useCardSecrets';

interface Props {
  modalRef: SheetRef;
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
  <ButtonSheet
    sheet={modalRef}
    title={title}
    subtitle={subtitle}
    height="80%"
    buttonLabel={buttonLabel}
    onButtonPress={onSubmit}
    busy={isSending}
    onDismiss={secrets.forget}
  >
    {children}
  </ButtonSheet>
);
