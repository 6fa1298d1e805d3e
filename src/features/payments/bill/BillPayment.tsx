import { FormContainer, FormLayout, TourGuideAuxiliaryStep, TourGuideElements } from '@/components';
import { CONTACT_TYPE } from '@/core/constants/transfers';
import type { ScreenProps } from '@/core/navigation/routeNames';
import { Common } from '@/theme/common';
import { NumberField } from '../mobile/NumberField';
import { useSavedItems } from '../saved/useSavedItems';
import type { BillPaymentParams } from '../types';
import { BillIdField } from './BillIdField';
import { INPUTS, KIND, PAYMENT_ID_FIELD } from './constants';
import { FrequentlyBills } from './FrequentlyBills';
import { InquirySheets } from './InquirySheets';
import { subTypeOf } from './kinds';
import { useBillForm } from './useBillForm';
import { useBillScanner } from './useBillScanner';

const { billPayment: tour } = TourGuideElements;

const BillsOfKind = ({ billType, billTypes, onItem }: BillPaymentParams & { onItem: (number: string) => void }) => (
  <TourGuideAuxiliaryStep elementName={tour.frequentBills}>
    <FrequentlyBills
      {...{ billType, billTypes, onItem }}
      title={`قبض‌های ${billType.title} ذخیره‌شده`}
      saved={useSavedItems(CONTACT_TYPE.bill, subTypeOf(billType))}
    />
  </TourGuideAuxiliaryStep>
);

/** Asks for what identifies a bill of one type, and loads the amount due. */
export const BillPayment = ({ route: { params } }: ScreenProps<'billPayment'>) => {
  const { billType, voiceSources } = params;
  const { values, validation, isAsking, isDirect, bills, edit, fill, submit } = useBillForm(params);
  const isByIdentifiers = billType.id === KIND.paymentNumber;
  const { scan, scanner } = useBillScanner({ hasPayId: isByIdentifiers, onRead: fill });

  return (
    <>
      {scanner ?? (
        <FormLayout
          title={`پرداخت قبض ${billType.title}`}
          buttonLabel="استعلام قبض"
          loading={isAsking && !isDirect}
          isLoading={isAsking && isDirect}
          onPress={submit}
        >
          <FormContainer style={Common.spaced}>
            <BillIdField
              billType={billType}
              tourElement={tour.billId}
              value={values.billId}
              onChange={(billId) => edit({ billId })}
              onSubmit={billType.fields.length === 1 ? submit : undefined}
              onScan={scan}
              validation={validation.billId}
            />
            {billType.fields.length > 1 && (
              <NumberField
                label="شناسه پرداخت را وارد کنید مثلا: ۱۲۳۴۵۶۷۸۹۱۲۳۴"
                icon={INPUTS.paymentId.icon}
                maxLength={INPUTS.paymentId.length}
                testID={PAYMENT_ID_FIELD}
                tourElement={tour.paymentId}
                value={values.paymentId}
                onChange={(paymentId) => edit({ paymentId })}
                onSubmit={submit}
                validation={validation.paymentId}
              />
            )}
          </FormContainer>
          {!isByIdentifiers && <BillsOfKind {...params} onItem={(number) => fill(number)} />}
        </FormLayout>
      )}
      <InquirySheets billType={billType} voiceSources={voiceSources} bills={bills} />
    </>
  );
};
