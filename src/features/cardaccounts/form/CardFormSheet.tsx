import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionHeader, NewModalSheet, type SheetHandle } from '@/components';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { changing } from '@/core/net/changes';
import { getCardFlag } from '@/core/statestore/app/actions';
import { getCardDetails } from '@/core/statestore/card/actions';
import { useAppDispatch } from '@/core/statestore/store';
import type { Card, CardForm } from '@/core/types/card';
import { CardsApi } from '../api';
import { AddCard } from './AddCard';
import { draftOf, formOf } from './cardForm';

interface Props {
  /** The card to change; without one a card is added. */
  card?: Card;
  snapPoints?: readonly string[];
  /** Called with the values that the bank has accepted. The lists are already loading again. */
  onSaved?: (form: CardForm) => void;
  /** Called when the sheet has closed. The parent then has to unmount it. */
  onClose: () => void;
}

const ADDING = { title: 'کارت جدید', description: 'شماره کارت جدید را وارد کنید.' };
const EDITING = { title: 'ویرایش کارت', description: 'شماره کارت و تاریخ انقضا خود را ویرایش کنید.' };

/** Adds or edits a card. The sheet opens on mount, so that it always starts with a new form. */
export default function CardFormSheet({ card, snapPoints = ['80%', '90%'], onSaved, onClose }: Props) {
  const dispatch = useAppDispatch();
  const sheet = useRef<SheetHandle>(null);
  const [draft, setDraft] = useState(() => draftOf(card));
  useEffect(() => sheet.current?.present(), []);
  useEffect(() => void dispatch(getCardDetails(formOf(draft))), [dispatch, draft]);

  const [save, isSaving] = useLockedRequest(async () => {
    const form = formOf(draft);
    await (card ? changing(CardsApi.updateCard(card.id, form), getCardFlag) : CardsApi.addCard(form));
    onSaved?.(form);
    sheet.current?.dismiss();
  });

  const texts = card ? EDITING : ADDING;
  return (
    <NewModalSheet
      ref={sheet}
      accessibilityLabel={texts.title}
      snapPoints={snapPoints}
      index={0}
      scrollable
      indicator={false}
      pressBehavior="none"
      backHandler={!isSaving}
      enableHandlePanningGesture={!isSaving}
      onDismiss={onClose}
      headerComponent={<ActionHeader save loading={isSaving} onSave={save} onCancel={() => sheet.current?.dismiss()} />}
    >
      {/* What is changed during the request wouldn't be saved. */}
      <View style={isSaving && styles.locked} {...{ inert: isSaving }}>
        <AddCard {...texts} card={card} draft={draft} onChange={(changed) => !isSaving && setDraft(changed)} />
      </View>
    </NewModalSheet>
  );
}

const styles = StyleSheet.create({
  locked: { pointerEvents: 'none' },
});
