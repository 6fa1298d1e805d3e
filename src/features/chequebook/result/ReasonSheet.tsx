import { useState, type RefObject } from 'react';
import { StyleSheet } from 'react-native';
import { ActionHeader, CommonInput, CustomText, NewModalSheet, type SheetHandle } from '@/components';
import { FormValidatorUtil } from '@/core/util/FormValidatorUtil';
import { FontSize } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';
import { ChequeApi } from '../api';
import { DESCRIPTION_FIELD, REQUIRED } from '../constants';
import { useChequeOrder } from '../useChequeOrder';

const ACCEPTANCE = 'تایید چک به معنای دریافت چک و تایید مندرجات آن توسط گیرنده چک می‌باشد.';

const chequeReasonValidator = new FormValidatorUtil([{ field: DESCRIPTION_FIELD, ...REQUIRED, label: 'توضیحات' }]);

const MODES = {
  accept: {
    title: 'تایید چک',
    done: 'چک با موفقیت تایید شد',
    snapPoints: ['35%', '45%'],
    order: (sayadId: string, acceptDescription: string) =>
      ChequeApi.chequeAccept({ accept: 1, acceptDescription, sayadId }),
  },
  reject: {
    title: 'رد چک',
    done: 'چک با موفقیت رد شد',
    snapPoints: ['40%', '50%'],
    order: (sayadId: string, acceptDescription: string) =>
      ChequeApi.chequeAccept({ accept: 0, acceptDescription, sayadId }),
  },
  cancel: {
    title: 'عودت چک',
    done: 'چک با موفقیت عودت شد',
    snapPoints: ['40%', '50%'],
    order: (sayadId: string, cancelDescription: string) => ChequeApi.chequeCancel({ cancelDescription, sayadId }),
  },
};

interface Props {
  sheet: RefObject<SheetHandle | null>;
  mode: keyof typeof MODES;
  sayadId: string;
}

/** Accepts, rejects or returns a cheque. If the bank refuses, the sheet stays open with the reason that was typed. */
export const ReasonSheet = ({ sheet, mode, sayadId }: Props) => {
  const { title, done, snapPoints, order } = MODES[mode];
  const send = useChequeOrder(sayadId);
  const [reason, setReason] = useState('');
  const [validation, setValidation] = useState(chequeReasonValidator.valid());

  const close = () => sheet.current?.dismiss();
  const save = () => {
    const description = mode === 'accept' ? ACCEPTANCE : reason.trim();
    const result = chequeReasonValidator.validate({ description });
    setValidation(result);
    if (result.isValid) void send(order(sayadId, description), done, close);
  };

  const forget = () => {
    setReason('');
    setValidation(chequeReasonValidator.valid());
  };

  return (
    <NewModalSheet
      ref={sheet}
      accessibilityLabel={title}
      snapPoints={snapPoints}
      index={1}
      indicator={false}
      scrollable
      onDismiss={forget}
      contentContainerStyle={styles.content}
      headerComponent={<ActionHeader save final onSave={save} onCancel={close} />}
    >
      <CustomText role="heading" textMessage={title} fontSize={FontSize.medium} centred />
      {mode === 'accept' ? (
        <CustomText textMessage={ACCEPTANCE} thin />
      ) : (
        <CommonInput
          label={`دلیل ${title}`}
          hasIcon={false}
          multiline
          numberOfLines={3}
          height={80}
          value={reason}
          onChangeText={setReason}
          hasClose
          validation={validation.description}
        />
      )}
    </NewModalSheet>
  );
};

const styles = StyleSheet.create({
  content: { padding: SPACE_AROUND.medium, gap: SPACE_AROUND.medium },
});
