import { Button } from '@/components';
import { IssueSheet, type SheetRef } from '../IssueSheet';
import { Paragraphs } from '../Paragraphs';
import { issueStyles } from '../styles';
import { content } from './contract';

/** The branded card's contract, which the customer accepts to go on. */
export const TermOfCondition = ({ modalRef, onSubmit }: { modalRef: SheetRef; onSubmit: () => void }) => {
  const accept = () => {
    modalRef.current?.dismiss();
    onSubmit();
  };
  return (
    <IssueSheet
      modalRef={modalRef}
      snapPoints={['80%', '100%']}
      title="قرارداد میرووکارت"
      subtitle="برای صدور میروو کارت، ابتدا متن زیر را مطالعه نمایید."
      buttons={<Button buttonLabel="تایید" onSubmit={accept} wrapperStyle={issueStyles.fill} />}
    >
      <Paragraphs text={content} />
    </IssueSheet>
  );
};
