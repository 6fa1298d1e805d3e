import { RenameSheet, type SheetRef } from '@/components';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { showToast } from '@/core/toast';
import type { Id } from '@/core/types/common';
import { DepositsApi } from '../api';

interface Props {
  sheet: SheetRef;
  id: Id;
  title?: string;
  onRenamed: (title: string) => void;
}

export const TitleSheet = ({ sheet, id, title, onRenamed }: Props) => {
  const [editTitle, isSaving] = useLockedRequest(async (newTitle: string) => {
    if (!newTitle) return showToast('خطا', 'عنوان را وارد کنید.');
    await DepositsApi.changeTitle(id, { title: newTitle });
    onRenamed(newTitle);
    sheet.current?.dismiss();
  });
  return (
    <RenameSheet
      sheet={sheet}
      title="ویرایش عنوان سپرده"
      description="عنوان سپرده خود را ویرایش کنید."
      label="عنوان سپرده"
      placeholder="عنوان سپرده خود را تغییر دهید."
      titleValue={title ?? ''}
      onSave={editTitle}
      busy={isSaving}
    />
  );
};
