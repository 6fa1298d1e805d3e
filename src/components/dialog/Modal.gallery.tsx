import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { CustomText } from '@/components/text/CustomText';
import { showToast } from '@/core/toast';
import { Common } from '@/theme/common';
import { ActionSheet } from './ActionSheet';
import type { ActionSheetHandle } from './actionSheet.types';
import { Confirmation } from './Confirmation';
import { Modal } from './Modal';

const Asking = () => {
  const [isOpen, setOpen] = useState(false);
  const [presses, setPresses] = useState(0);
  const confirm = () => {
    setPresses(presses + 1);
    showToast('خطا', `دستگاه حذف نشد. ${presses + 1}`);
  };
  return (
    <>
      <Button buttonLabel="حذف دستگاه" onSubmit={() => setOpen(true)} />
      <Confirmation modalVisible={isOpen} onPress={confirm} onClose={() => setOpen(false)} />
    </>
  );
};

const Choosing = () => {
  const [sheet, setSheet] = useState<ActionSheetHandle>();
  return (
    <>
      <Button buttonLabel="تغییر عکس" onSubmit={() => sheet?.show()} />
      <ActionSheet
        getRef={setSheet}
        title="عکس پروفایل"
        options={['گرفتن عکس', 'انتخاب از گالری', 'انصراف']}
        cancelButtonIndex={2}
        functions={[() => showToast('دوربین', '', 'info'), () => showToast('گالری', '', 'info'), () => undefined]}
      />
    </>
  );
};

const Blurred = () => {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Button buttonLabel="جزئیات" onSubmit={() => setOpen(true)} />
      <Modal
        modalVisible={isOpen}
        onScreen
        onRequestClose={() => setOpen(false)}
        content={
          <View style={[Common.cardContainer, { gap: 16, paddingBottom: 16 }]}>
            <CustomText textMessage="برای بستن، کنار این کارت را لمس کنید." />
            <Choosing />
          </View>
        }
      />
    </>
  );
};

export const states = { asking: Asking, blurred: Blurred, choosing: Choosing };
