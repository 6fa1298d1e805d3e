import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PaymentLayout } from '@/components';
import { useCloseBeneath } from '@/core/hooks/useCloseBeneath';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES, type ScreenProps } from '@/core/navigation/routeNames';
import { isRecord, recordsIn } from '@/core/util/records';
import { back } from '@/platform/back';
import { SPACE_AROUND } from '@/theme/sizes';
import { DepositPhoneNumber } from './DepositPhoneNumber';
import { Explanation } from './Explanation';
import { lastDayOf, SERVICE_PAGES, TITLE } from './subscription';

const HINTS = [
  '۱- در بخش «تنظیمات شماره» می‌توانید شماره جدید برای دریافت پیامک اضافه کنید یا شماره‌های فعلی را حذف کنید تا برای آن‌ها پیامک ارسال نشود.',
  '۲- اگر بسته جدید بخرید، پس از پایان بسته فعلی، فعال خواهد شد.',
];

/** When the package expires, and which numbers get each deposit's messages. */
export const AddPhoneNumberToDeposit = ({ route, navigation }: ScreenProps<'selectDepositToActiveTesmo'>) => {
  const subscription = route.params.deposit;
  const [availablePhoneNumbers, setAvailablePhoneNumbers] = useState(() => recordsIn(subscription?.phoneNumbers));

  useEffect(() => navigation.setOptions({ animation: 'none' }), [navigation]);
  useCloseBeneath(SERVICE_PAGES);

  // Back leads to the settings. If they aren't open below this page, they replace this page. If they were opened above
  // it instead, their own Back would lead here again.
  const leave = useCallback(() => {
    navigation.popTo(ROUTE_NAMES.settings);
    return true;
  }, [navigation]);
  useFocusEffect(useCallback(() => back.listen(leave), [leave]));

  return (
    <PaymentLayout
      title={TITLE}
      hasBack
      onBackPress={leave}
      button
      buttonLabel="خرید بسته جدید"
      onPress={() => navigate(ROUTE_NAMES.tesmo, { reCharge: true })}
    >
      <Explanation
        title={`بسته پیامک تا تاریخ ${lastDayOf(subscription)} روی تمام سپرده‌های شما فعال است.`}
        lines={HINTS}
      />
      <View style={styles.cards}>
        {recordsIn(subscription?.deposits)
          .filter(({ deposit }) => isRecord(deposit))
          .map((entry) => (
            <DepositPhoneNumber
              key={entry.deposit.accountNumber}
              deposit={entry}
              availablePhoneNumbers={availablePhoneNumbers}
              onRegistered={(number) => setAvailablePhoneNumbers((before) => [...before, number])}
            />
          ))}
      </View>
    </PaymentLayout>
  );
};

const styles = StyleSheet.create({
  cards: { gap: SPACE_AROUND.medium },
});
