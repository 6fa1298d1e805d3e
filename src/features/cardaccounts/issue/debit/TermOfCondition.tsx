import { Button, TitledSheet, type SheetRef } from '@/components';
import { Paragraphs } from '../Paragraphs';
import { content } from './contract';

/** The branded card's contract, which the customer accepts to go on. */
export const TermOfCondition = ({ modalRef, onSubmit }: { modalRef: SheetRef; onSubmit: () => void }) => {
  const accept = () => {
    modalRef.current?.dismiss();
    onSubmit();
  };
  return (
    <TitledSheet
      ref={modalRef}
      snapPoints={['80%', '100%']}
      title="قرارداد میرووکارت"
      subtitle="برای صدور میروو کارت، ابتدا متن زیر را مطالعه نمایید."
      footer={<Button buttonLabel="تایید" onSubmit={accept} />}
    >
      <Paragraphs text={content} />
    </TitledSheet>
  );
};
