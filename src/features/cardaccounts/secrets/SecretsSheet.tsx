import type { ComponentProps } from 'react';
import { ButtonSheet, type SheetRef } from '@/components';
import type { CardSecrets } from './useCardSecrets';

interface Props extends Pick<
  ComponentProps<typeof ButtonSheet>,
  'title' | 'subtitle' | 'buttonLabel' | 'final' | 'children'
> {
  modalRef: SheetRef;
  secrets: CardSecrets;
  isSending: boolean;
  onSubmit: () => unknown;
}

/** Asks for a card's secrets, and forgets them when it closes. Its children are the fields. */
export const SecretsSheet = ({ modalRef, secrets, isSending, onSubmit, ...sheet }: Props) => (
  <ButtonSheet
    buttonLabel="تایید و انجام"
    {...sheet}
    sheet={modalRef}
    height="80%"
    onButtonPress={onSubmit}
    busy={isSending}
    onDismiss={secrets.forget}
  />
);
