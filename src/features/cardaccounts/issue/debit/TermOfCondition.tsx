import { Button, TitledSheet, type SheetRef } from '@/components';
import { Paragraphs } from '../Paragraphs';
import { content } from './contract';

interface Props {
  modalRef: SheetRef;
  /** The contract can be read, but not accepted yet. */
  loading: boolean;
  onSubmit: () => unknown;
}

/** The branded card's contract, which the customer accepts to go on. */
export const TermOfCondition = ({ modalRef, loading, onSubmit }: Props) => (
  <TitledSheet
    ref={modalRef}
    snapPoints={['80%', '100%']}
    title="قرارداد میرووکارت"
    subtitle="برای صدور میروو کارت، ابتدا متن زیر را مطالعه نمایید."
    footer={<Button buttonLabel="تایید" onSubmit={onSubmit} isLoading={loading} />}
  >
    <Paragraphs text={content} />
  </TitledSheet>
);
