import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Avatar, CustomText, FormContainer, PaymentLayout, ServerIcon } from '@/components';
import { ROUTE_NAMES, type ScreenProps } from '@/core/navigation/routeNames';
import { sendMoney } from '@/core/net/sendMoney';
import { useAppSelector } from '@/core/statestore/store';
import { showToast } from '@/core/toast';
import { isAmount, rials } from '@/core/util/money';
import { IranSans, SmallPrint } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';
import { TesmoApi } from './api';
import { lastDayOf, TITLE } from './subscription';

const Row = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.row}>
    <CustomText textMessage={label} thin />
    <View style={styles.value}>
      {typeof children === 'string' ? <CustomText textMessage={children} fontFamily={IranSans.medium} /> : children}
    </View>
  </View>
);

export const TesmoConfirmation = ({ route }: ScreenProps<'tesmoConfirmation'>) => {
  const { mobileNum, accountNumber: source, package: chosen } = route.params;
  const avatarId = useAppSelector((state) => state.user.avatarId);

  const pay = async () => {
    const order = { phoneNumber: mobileNum, packageId: chosen.id, source: source.accountNumber };
    await sendMoney(TesmoApi.tesmoPurchase(order), {
      howToCheck: 'لطفا قبل از خرید دوباره، تاریخ پایان بسته را در «تنظیمات پیامک» و صورتحساب سپرده را بررسی کنید.',
      opens: ROUTE_NAMES.selectDepositToActiveTesmo,
      onAnswered: (deposit, replaceForm) => {
        showToast(
          'بسته پیامک با موفقیت فعال شد',
          ` بسته خریداری‌شده تا تاریخ ${lastDayOf(deposit)} فعال است. `,
          'info',
        );
        replaceForm(ROUTE_NAMES.selectDepositToActiveTesmo, { deposit });
      },
      // The service's first page asks the bank whether the package was bought.
      onUnknown: (replaceForm) => replaceForm(ROUTE_NAMES.tesmo, { inDoubt: true }),
    });
  };

  return (
    <PaymentLayout
      title={TITLE}
      hasBack
      button
      final
      buttonLabel="تایید و پرداخت"
      disabled={!isAmount(chosen.amount)}
      onPress={pay}
    >
      <FormContainer style={styles.card}>
        <Row label="مبلغ بسته">{rials(chosen.amount)}</Row>
        <Row label="شماره موبایل">{mobileNum}</Row>
        <Row label="نوع بسته">{`بسته ${chosen.duration} ماهه`}</Row>
        <Row label="پرداخت از">
          <ServerIcon value={source.bank?.logo} size={16} />
          <Avatar avatarId={avatarId} size={24} svgSize={12} />
          <View style={styles.deposit}>
            <CustomText textMessage={source.title} numberOfLines={1} />
            <CustomText {...SmallPrint} textMessage={source.accountNumber} />
          </View>
        </Row>
      </FormContainer>
    </PaymentLayout>
  );
};

const styles = StyleSheet.create({
  card: { gap: SPACE_AROUND.medium },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACE_AROUND.medium },
  value: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: SPACE_AROUND.xSmall },
  deposit: { flexShrink: 1 },
});
