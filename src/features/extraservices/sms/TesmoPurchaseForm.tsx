import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import {
  CommonInput,
  DataList,
  DetailHeader,
  EmptyScreen,
  FormContainer,
  HandleDeposit,
  HotBar,
  NewModalSheet,
  PaymentLayout,
  type SheetHandle,
} from '@/components';
import { useLoad } from '@/core/hooks/useLoad';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { useAppSelector } from '@/core/statestore/store';
import type { Deposit } from '@/core/types/deposit';
import { isMobileNumber, mobileNumberIn } from '@/core/util/mobileNumber';
import { getMoney } from '@/core/util/money';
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

const getPackages = async () => recordsIn((await TesmoApi.getTesmoConfig()).data?.packages);

export const TesmoPurchaseForm = ({ expired = false }: { expired?: boolean }) => {
  const ownNumber = useAppSelector((state) => state.user.phoneNumber);
  const { data: packages = [], loading, failed, reload } = useLoad(getPackages);
  const packageSheet = useRef<SheetHandle>(null);
  const [mobileNum, setMobileNum] = useState(ownNumber ?? '');
  const [selectedDeposit, setDeposit] = useState<Deposit>();
  const [chosen, choose] = useState<SmsPackage>();
  const [wasSubmitted, setSubmitted] = useState(false);
  const selectedPackage = chosen ?? packages[0];
  const price = selectedPackage ? ` مبلغ ${getMoney(selectedPackage.amount)} ریال` : '';

  const submit = () => {
    setSubmitted(true);
    if (!isMobileNumber(mobileNum) || !selectedDeposit || !selectedPackage) return;
    navigate(ROUTE_NAMES.tesmoConfirmation, { mobileNum, accountNumber: selectedDeposit, package: selectedPackage });
  };

  const rows = packages.map((item) => ({
    title: item.title,
    method: () => {
      choose(item);
      packageSheet.current?.dismiss();
    },
  }));

  return (
    <PaymentLayout title={TITLE} hasBack button buttonLabel="خرید بسته و ادامه" onPress={submit}>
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
          keyboardType="number-pad"
          description="شماره به صورت خودکار وارد شده، اما می‌توانید آن را ویرایش کنید."
          value={mobileNum}
          onChangeText={(text) => setMobileNum(mobileNumberIn(text))}
          hasClose
          clear={() => setMobileNum('')}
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
        <CommonInput
          pressable
          label="نوع بسته را انتخاب کنید"
          icon="Pakat"
          description="بسته پیامک به صورت پیش‌فرض ۶ ماهه و غیر قابل تغییر است."
          value={selectedPackage?.title}
          onPress={() => (failed ? void reload() : packageSheet.current?.present())}
          button
          loading={loading}
          responseError={failed && !loading}
          onButtonInput={() => void reload()}
          showErrorMessage={wasSubmitted && !selectedPackage}
          validation={{ message: 'برای ادامه، انتخاب نوع بسته لازم است.' }}
        />
      </FormContainer>
      <NewModalSheet
        ref={packageSheet}
        index={0}
        snapPoints={['50%']}
        indicator={false}
        scrollable
        contentContainerStyle={styles.packages}
        headerComponent={<DetailHeader title="نوع بسته" onClose={() => packageSheet.current?.dismiss()} />}
      >
        {rows.length > 0 || loading ? (
          <DataList data={rows} />
        ) : (
          <EmptyScreen message="بسته‌ای برای خرید وجود ندارد." />
        )}
      </NewModalSheet>
    </PaymentLayout>
  );
};

const styles = StyleSheet.create({
  packages: { padding: SPACE_AROUND.medium },
  notice: { marginBottom: SPACE_AROUND.medium },
  form: { gap: SPACE_AROUND.medium },
});
