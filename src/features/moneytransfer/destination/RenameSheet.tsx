import { useState, type RefObject } from 'react';
import { ActionHeader, NewModalSheet, UpdateTitle, type SheetHandle } from '@/components';
import { Common } from '@/theme/common';

interface Props {
  sheet: RefObject<SheetHandle | null>;
  titleValue?: string;
  onSave: (title: string) => void;
}

export const RenameSheet = ({ sheet, titleValue, onSave }: Props) => {
  const [title, setTitle] = useState('');
  const save = () => {
    if (sheet.current?.isOpen()) onSave(title);
  };
  return (
    <NewModalSheet
      ref={sheet}
      snapPoints={['75%']}
      scrollable
      accessibilityLabel="ویرایش عنوان"
      contentContainerStyle={Common.contentContainer}
      headerComponent={<ActionHeader save onSave={save} onCancel={() => sheet.current?.dismiss()} />}
    >
      <UpdateTitle
        title="ویرایش عنوان"
        description="عنوان سپرده، کارت و یا شبا را ویرایش کنید."
        label="عنوان"
        placeholder="عنوان را تغییر دهید."
        maxLength={50}
        titleValue={titleValue ?? ''}
        getTitle={setTitle}
      />
    </NewModalSheet>
  );
};
