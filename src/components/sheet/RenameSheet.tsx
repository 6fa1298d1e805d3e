import { useState, type ComponentProps } from 'react';
import { EditTitle } from '@/components/control/EditTitle';
import { Common } from '@/theme/common';
import { ActionHeader } from './ActionHeader';
import type { SheetRef } from './ButtonSheet';
import { NewModalSheet } from './NewModalSheet';

interface Props extends Omit<ComponentProps<typeof EditTitle>, 'getTitle'> {
  sheet: SheetRef;
  title: string;
  /** Gets the new title without blanks at its ends. The caller closes the sheet. */
  onSave: (title: string) => unknown;
  /** The new title is on its way: nothing closes the sheet. */
  busy?: boolean;
}

/** Gives a thing of the customer's another title. */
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
      <EditTitle {...form} getTitle={setNewTitle} />
    </NewModalSheet>
  );
};
