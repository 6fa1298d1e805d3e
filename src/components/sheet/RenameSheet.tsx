import { useState, type ComponentProps } from 'react';
import { UpdateTitle } from '@/components/control/UpdateTitle';
import { Common } from '@/theme/common';
import { ActionHeader } from './ActionHeader';
import type { SheetRef } from './ButtonSheet';
import { NewModalSheet } from './NewModalSheet';

interface Props extends Omit<ComponentProps<typeof UpdateTitle>, 'getTitle' | 'disable'> {
  sheet: SheetRef;
  title: string;
  /** Called with the trimmed title. The caller closes the sheet. */
  onSave: (title: string) => unknown;
  /** The new title is being saved: it can't be changed, and the sheet can't be closed. */
  busy?: boolean;
}

/** A sheet in which the customer gives something of theirs another title. */
export const RenameSheet = ({ sheet, onSave, busy = false, ...form }: Props) => {
  const [newTitle, setNewTitle] = useState('');
  return (
    <NewModalSheet
      ref={sheet}
      accessibilityLabel={form.title}
      index={0}
      snapPoints={['75%']}
      indicator={false}
      scrollable
      pressBehavior="none"
      backHandler={!busy}
      enablePanDownToClose={!busy}
      contentContainerStyle={Common.contentContainer}
      headerComponent={
        <ActionHeader save loading={busy} onSave={() => onSave(newTitle)} onCancel={() => sheet.current?.dismiss()} />
      }
    >
      <UpdateTitle {...form} disable={busy} getTitle={setNewTitle} />
    </NewModalSheet>
  );
};
