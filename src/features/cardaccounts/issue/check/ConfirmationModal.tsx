import { Button, GrayButton } from '@/components';
import { IssueSheet, type SheetRef } from '../IssueSheet';
import { issueStyles } from '../styles';
import { Warning } from '../Warning';

interface Props {
  modalRef: SheetRef;
  onSubmit: () => unknown;
  onCancel: () => void;
}

/** Warns that a new card cancels the deposit's old one. */
export const ConfirmationModal = ({ modalRef, onSubmit, onCancel }: Props) => (
  <IssueSheet
    modalRef={modalRef}
    snapPoints={['50%']}
    title="درخواست صدور مجدد"
    buttons={
      <>
        <Button buttonLabel="تایید" onSubmit={onSubmit} wrapperStyle={issueStyles.fill} />
        <GrayButton label="انصراف" onPress={onCancel} style={issueStyles.fill} />
      </>
    }
  >
    <Warning
      lines={[
        'در صورت تایید، کارت متصل به این سپرده ابطال می‌شود و کارت جدید صادر می‌گردد!',
        'این عملیات برگشت‌پذیر نیست.',
      ]}
    />
  </IssueSheet>
);
