import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Detail, GeneralInfoBox, PaymentLayout, SelectedItem, type DetailRow } from '@/components';
import { PERMISSION_KEYS } from '@/core/constants/permissions';
import type { ScreenProps } from '@/core/navigation/routeNames';
import { useAppSelector } from '@/core/statestore/store';
import { mayBeShown } from '@/core/util/permissions';
import { Colors } from '@/theme/colors';
import { SPACE_AROUND } from '@/theme/sizes';
import { PAYMENT_TYPE } from '../constants';
import { BillDirectDebitForm, type DirectDebitFormHandle } from '../directdebit/BillDirectDebitForm';
import type { DirectDebitSetup, PayingDeposit, PaymentPayload, PaymentRow } from '../types';
import { BillDirectDebitNote } from './BillDirectDebitNote';
import { DefaultAmountLoan } from './DefaultAmountLoan';
import { pay } from './pay';

const ChosenDeposit = ({ deposit: { accountNumber, title, bank } }: { deposit: PayingDeposit }) => {
  const avatarId = useAppSelector((state) => state.user.avatarId);
  return (
    <SelectedItem
      ground={Colors.light}
      avatarId={avatarId}
      logo={bank?.logo?.data}
      mimeType={bank?.logo?.mimeType}
      title2={title}
      number={accountNumber}
    />
  );
};

const drawn = ({ deposit, ...row }: PaymentRow): DetailRow =>
  deposit
    ? { ...row, description: deposit.accountNumber, custom: true, template: <ChosenDeposit deposit={deposit} /> }
    : row;

/** The final check of a top-up, a package, a bill, a new deposit or an instalment, with the button that pays it. */
const OnePayment = ({ payload }: { payload: PaymentPayload }) => {
  const { paymentType, customSwitch = false } = payload;
  const [saveContact, setSaveContact] = useState(true);
  const [customAmount, setCustomAmount] = useState<string>();
  const [directDebit, setDirectDebit] = useState<DirectDebitSetup>();
  const form = useRef<DirectDebitFormHandle>(null);
  const mayDebit = useAppSelector((state) => mayBeShown(PERMISSION_KEYS.BILL_INQUIRY, state.user.permissions));

  const isOpening = paymentType === PAYMENT_TYPE.OPEN_DEPOSIT;
  const offersSaving = paymentType === PAYMENT_TYPE.LOAN_PAYMENT ? customSwitch : !isOpening;
  const offersDirectDebit = paymentType === PAYMENT_TYPE.BILL && mayDebit && !payload.directDebit;
  // The bank would take a custom amount of 0 for the whole instalment.
  const lacksAmount = customAmount === undefined ? !isOpening && !Number(payload.amount) : !Number(customAmount);
  const isNothingDue = paymentType === PAYMENT_TYPE.LOAN_PAYMENT && customAmount === undefined && lacksAmount;
  const openForm = () => form.current?.present();

  return (
    <PaymentLayout
      title={payload.screenTitle}
      hasBack
      button
      final
      buttonLabel={isOpening ? 'تایید و افتتاح سپرده' : 'تایید و پرداخت'}
      disabled={lacksAmount}
      onPress={() => pay(payload, { saveContact, customAmount: Number(customAmount ?? 0) }, directDebit)}
    >
      {isNothingDue && (
        <GeneralInfoBox scale={0.8} message="قسط سررسیدشده‌ای برای پرداخت وجود ندارد." style={styles.info} />
      )}
      <Detail
        paymentData={payload.paymentData}
        amount={customAmount || payload.amount}
        data={payload.data.map(drawn)}
        labelSection={payload.labelSection}
        switchButton={offersSaving}
        onSwitch={setSaveContact}
        directDebit={offersDirectDebit && !directDebit}
        onDirectDebitSwitch={openForm}
        CustomTemplateDetail={
          directDebit && <BillDirectDebitNote setup={directDebit} disabled={!saveContact} onPress={openForm} />
        }
      />
      {payload.showMoreDetail && (
        <DefaultAmountLoan
          amount={customAmount}
          payableAmount={payload.detail?.payableAmount}
          onChange={setCustomAmount}
        />
      )}
      {offersDirectDebit && (
        <BillDirectDebitForm
          ref={form}
          onPress={(setup) => {
            setDirectDebit(setup);
            form.current?.dismiss();
          }}
        />
      )}
    </PaymentLayout>
  );
};

/** If the open screen gets another payment, the `key` clears everything that was chosen for the last one. */
export const FinalCheck = ({ route: { params } }: ScreenProps<'paymentFinalCheck'>) => (
  <OnePayment key={JSON.stringify(params)} payload={params} />
);

const styles = StyleSheet.create({ info: { marginTop: SPACE_AROUND.large } });
