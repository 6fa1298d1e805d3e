/*
 * Lays out the transfer form and connects it to useChequeForm, which gets the check, the order and
 * the message for success. The cheque comes in the route params together with its record and
 * setting, so the customer enters only the receiver and the additional details.
 */
import { ChequeLayout, FormContainer } from '@/components';
import type { ScreenProps } from '@/core/navigation/routeNames';
import { ChequeApi } from '../api';
import { DescriptionField, FixedField, formStyles, ReasonField, ShebaField } from './fields';
import { ReceiverInfo } from './ReceiverInfo';
import { transferBody, transferNeedsReason, validateTransfer } from './rules';
import { useChequeForm } from './useChequeForm';

/** The form with which the holder of a cheque transfers it to somebody else. */
export const ChequeTransfer = ({ route: { params: cheque } }: ScreenProps<'chequeTransfer'>) => {
  const { form, page, submit } = useChequeForm({
    sayadId: cheque.chequeData.title,
    validate: (values) => validateTransfer(values, cheque),
    order: (values) => ChequeApi.chequeTransfer(transferBody(values, cheque)),
    done: 'چک با موفقیت انتقال یافت',
  });

  // The amount isn't asked for, as it belongs to the inquired record. Whether the purpose is
  // needed depends on the cheque alone, so that field doesn't come and go while the customer
  // types.
  return (
    <ChequeLayout
      title={cheque.type.title}
      hasBack
      button
      final
      buttonLabel="تایید انتقال"
      onPress={submit}
      layoutLoading={form.lookup.isRunning}
      scrollViewRef={page}
      contentStyle={formStyles.page}
    >
      <ReceiverInfo form={form} />
      <FormContainer description="اطلاعات تکمیلی چک" style={formStyles.card}>
        <FixedField label="شماره صیاد" value={cheque.chequeData.title} />
        <ShebaField form={form} />
        {transferNeedsReason(cheque) && <ReasonField form={form} setting={cheque.setting} />}
        <DescriptionField form={form} />
      </FormContainer>
    </ChequeLayout>
  );
};
