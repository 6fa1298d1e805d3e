import type { RefObject } from 'react';
import { StyleSheet } from 'react-native';
import { Button, CustomText, DetailHeader, NewModalSheet, type SheetHandle } from '@/components';
import { SPACE_AROUND } from '@/theme/sizes';

export interface Question {
  title: string;
  text: string;
  onConfirm: () => unknown;
}

interface Props {
  sheet: RefObject<SheetHandle | null>;
  question?: Question;
}

export const ConfirmationModal = ({ sheet, question }: Props) => {
  const close = () => sheet.current?.dismiss();

  const confirm = () => {
    // A second press can land while the sheet slides out.
    if (!sheet.current?.isOpen()) return;
    close();
    question?.onConfirm();
  };

  return (
    <NewModalSheet
      ref={sheet}
      snapPoints={['35%']}
      indicator={false}
      scrollable
      contentContainerStyle={styles.padded}
      headerComponent={<DetailHeader title={question?.title} onClose={close} />}
      stickyFooter
      footerButtons={<Button buttonLabel="تایید" onSubmit={confirm} wrapperStyle={styles.padded} />}
    >
      <CustomText textMessage={question?.text} />
    </NewModalSheet>
  );
};

const styles = StyleSheet.create({
  padded: { padding: SPACE_AROUND.medium },
});
