import { ButtonSheet, CustomText, type SheetRef } from '@/components';

export interface Question {
  title: string;
  text: string;
  onConfirm: () => unknown;
}

interface Props {
  sheet: SheetRef;
  question?: Question;
}

export const ConfirmationModal = ({ sheet, question }: Props) => {
  const confirm = () => {
    sheet.current?.dismiss();
    question?.onConfirm();
  };

  return (
    <ButtonSheet final sheet={sheet} title={question?.title ?? ''} height={320} onButtonPress={confirm}>
      <CustomText textMessage={question?.text} />
    </ButtonSheet>
  );
};
