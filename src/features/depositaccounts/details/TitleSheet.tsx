import { useState } from 'react';
import { ActionHeader, NewModalSheet, UpdateTitle, type SheetRef } from '@/components';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { getDepositFlag } from '@/core/statestore/app/actions';
import { useAppDispatch } from '@/core/statestore/store';
import { showToast } from '@/core/toast';
import type { Id } from '@/core/types/common';
import { Common } from '@/theme/common';
import { DepositsApi } from '../api';

interface Props {
  sheet: SheetRef;
  id: Id;
  title?: string;
  onRenamed: (title: string) => void;
}

export const TitleSheet = ({ sheet, id, title, onRenamed }: Props) => {
  const dispatch = useAppDispatch();
  const [newTitle, setNewTitle] = useState('');
  const dismiss = () => sheet.current?.dismiss();

  const [editTitle, isSaving] = useLockedRequest(async () => {
    if (!newTitle) return showToast('خطا', 'عنوان را وارد کنید.');
    await DepositsApi.changeTitle(id, { title: newTitle });
    dispatch(getDepositFlag());
    onRenamed(newTitle);
    dismiss();
  });

  return (
    <NewModalSheet
      ref={sheet}
      accessibilityLabel="ویرایش عنوان سپرده"
      index={0}
      snapPoints={['75%']}
      indicator={false}
      scrollable
      pressBehavior="none"
      backHandler={!isSaving}
      enablePanDownToClose={!isSaving}
      contentContainerStyle={Common.contentContainer}
      headerComponent={<ActionHeader save loading={isSaving} onSave={editTitle} onCancel={dismiss} />}
    >
      <UpdateTitle
        title="ویرایش عنوان سپرده"
        description="عنوان سپرده خود را ویرایش کنید."
        label="عنوان سپرده"
        placeholder="عنوان سپرده خود را تغییر دهید."
        titleValue={title ?? ''}
        getTitle={setNewTitle}
      />
    </NewModalSheet>
  );
};
