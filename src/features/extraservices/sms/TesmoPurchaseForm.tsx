/*
 * Collects a mobile number, a deposit to pay from and an SMS package, and hands all three to the
 * confirmation screen; nothing is bought here. The packages come from the service's configuration,
 * the number starts as the one in the store, and the deposit is reported by its picker. The submit
 * handler and the error messages test the same state, so a press with a value missing shows the
 * reason beside the field instead of navigating.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import {
  ChoiceField,
  CommonInput,
  DataList,
  EmptyScreen,
  ErrorWidgetContainer,
  FormContainer,
  HandleDeposit,
  HotBar,
  Loading,
  PaymentLayout,
} from '@/components';
import { MOBILE_INPUT } from '@/core/constants/inputs';
import { useLoad } from '@/core/hooks/useLoad';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { useAppSelector } from '@/core/statestore/store';
import type { Deposit } from '@/core/types/deposit';
import { isMobileNumber } from '@/core/util/mobileNumber';
import { rials } from '@/core/util/money';
import { recordsIn } from '@/core/util/records';
import { SPACE_AROUND } from '@/theme/sizes';
import { TesmoApi, type SmsPackage } from './api';
import { Explanation } from './Explanation';
import { TITLE } from './subscription';

const STEPS = [
  '۱- شماره موبایل خود را وارد کنید.',
  '۲- یکی از سپرده‌هایتان را برای پرداخت مبلغ بسته انتخاب کنید.',
  '۳- نوع بسته را انتخاب کنید.',
];

/**
 * Defined outside the component, so useLoad gets the same function at each render.
 */
const getPackages = async () => recordsIn((await TesmoApi.getTesmoConfig()).data.packages);

/**
 * The expired flag only adds the notice at the top; the form itself works the same for a first
 * purchase and a renewal.
 */
export const TesmoPurchaseForm = ({ expired = false }: { expired?: boolean }) => {
  const ownNumber = useAppSelector((state) => state.user.phoneNumber);
  const { data: packages = [], loading, failed, reload } = useLoad(getPackages);
  // The store's number is read for the first render only, so a later change in the store doesn't
  // overwrite what the customer has typed.
  const [mobileNum, setMobileNum] = useState(ownNumber ?? '');
  const [selectedDeposit, setDeposit] = useState<Deposit>();
  const [chosen, choose] = useState<SmsPackage>();
  // Never goes back to false: after the first press, each message comes and goes as its field
  // becomes invalid or valid.
  const [wasSubmitted, setSubmitted] = useState(false);
  // Until the customer picks one, the first package counts as chosen. It is undefined while the
  // list is empty, which blocks submitting.
  const selectedPackage = chosen ?? packages[0];
  // Brings its own leading space, so the sheet's subtitle has no double space when there is no
  // package and this is empty.
  const price = selectedPackage ? ` مبلغ ${rials(selectedPackage.amount)}` : '';

  const submit = () => {
    // Must come before the check, or a rejected press would show no messages.
    setSubmitted(true);
    if (!isMobileNumber(mobileNum) || !selectedDeposit || !selectedPackage) return;
    // The accountNumber parameter carries the whole deposit record, not just its number.
    navigate(ROUTE_NAMES.tesmoConfirmation, { mobileNum, accountNumber: selectedDeposit, package: selectedPackage });
  };

  // The order matters: packages at hand are listed whatever the flags say, and loading comes
  // before failure, so a retry shows progress rather than the old error.
  const offers = (pick: (item: SmsPackage) => void) => {
    if (packages.length > 0) return <DataList data={packages} onPress={pick} />;
    if (loading) return <Loading />;
    if (failed) return <ErrorWidgetContainer missing="فهرست بسته‌ها" getData={reload} />;
    return <EmptyScreen message="بسته‌ای برای خرید وجود ندارد." />;
  };

  return (
    <PaymentLayout title={TITLE} hasBack button buttonLabel="خرید بسته و ادامه" loading={loading} onPress={submit}>
      {expired && (
        <HotBar
          iconName="Danger"
          title="بسته پیامکی قبلی شما منقضی شده‌است و لازم است برای خرید بسته پیامکی جدید اقدام نمایید."
          style={styles.notice}
        />
      )}
      <Explanation title="برای فعال‌سازی سرویس پیامک:" lines={STEPS} />
      <FormContainer style={styles.form}>
        <CommonInput
          label="شماره موبایل را وارد کنید"
          icon="Mobile"
          {...MOBILE_INPUT}
          description="شماره به صورت خودکار وارد شده، اما می‌توانید آن را ویرایش کنید."
          value={mobileNum}
          onChangeText={setMobileNum}
          hasClose
          showErrorMessage={wasSubmitted && !isMobileNumber(mobileNum)}
          validation={{ message: 'برای ادامه، واردکردن شماره موبایل صحیح لازم است.' }}
        />
        <HandleDeposit
          getResource
          sourceType="TESMO"
          isRequiered={false}
          description="مبلغ بسته از این سپرده برداشت می‌شود."
          modalHeaderSubtitle={`یکی از سپرده‌های زیر را برای پرداخت${price} انتخاب کنید.`}
          getAccountNumber={(_, deposit) => setDeposit(deposit)}
          clearDeposit={() => setDeposit(undefined)}
          validation={{ isInvalid: wasSubmitted && !selectedDeposit, message: 'برای ادامه، انتخاب سپرده لازم است.' }}
        />
        <ChoiceField<SmsPackage>
          label="نوع بسته را انتخاب کنید"
          sheetTitle="نوع بسته"
          snapPoints={['50%']}
          icon="Pakat"
          description="بسته پیامک به صورت پیش‌فرض ۶ ماهه و غیر قابل تغییر است."
          value={selectedPackage?.title}
          onChoose={choose}
          button
          loading={loading}
          responseError={failed && !loading}
          onButtonInput={() => void reload()}
          showErrorMessage={wasSubmitted && !selectedPackage}
          validation={{ message: 'برای ادامه، انتخاب نوع بسته لازم است.' }}
        >
          {offers}
        </ChoiceField>
      </FormContainer>
    </PaymentLayout>
  );
};

const styles = StyleSheet.create({
  notice: { marginBottom: SPACE_AROUND.medium },
  form: { gap: SPACE_AROUND.medium },
});
