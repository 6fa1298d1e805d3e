/*
 * Finds out first whether the customer already has a report, and only then offers to sell one.
 * `getBoughtReport` has three outcomes: a report replaces this page with the final one, null
 * brings up the fee form, and undefined means that there is no answer yet, or a failure. The form
 * doesn't take the payment itself; it passes the chosen deposit's number on to the next page.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  CustomText,
  DepositPicker,
  ErrorWidgetContainer,
  FlatList,
  FlatListHeader,
  FormContainer,
  GeneralInfoBox,
  PaymentLayout,
} from '@/components';
import { useCurrent } from '@/core/hooks/useCurrent';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES, type ScreenProps } from '@/core/navigation/routeNames';
import { useAppSelector } from '@/core/statestore/store';
import { getMoney, isAmount, rials, UNKNOWN_AMOUNT } from '@/core/util/money';
import { IranSans } from '@/theme/fonts';
import { INNER_CARD_SPACE, SPACE_AROUND } from '@/theme/sizes';
import { getBoughtReport } from './api';

const TITLE = 'صورتحساب صدور گزارش حساب ایرانیان';
const DEPOSIT_LABEL = 'سپرده انتخابی برای پرداخت هزینه گزارش';

/** A price in whole tomans, rounded up. */
const tomans = (amount: number | null | undefined) =>
  isAmount(amount) ? `${getMoney(Math.ceil(amount / 10))} تومان` : UNKNOWN_AMOUNT;

const FeeRow = ({ item }: { item: { title: string; value: string } }) => (
  <View style={styles.row}>
    <CustomText textMessage={item.title} thin style={styles.name} />
    <CustomText textMessage={item.value} fontFamily={IranSans.medium} />
  </View>
);

interface FormProps {
  /** The number of the deposit that pays. */
  payer: string | undefined;
  /**
   * Called without a number, it clears the choice.
   */
  choose: (payer?: string) => void;
}

/** The price of a credit report, and the field for the deposit that pays it. */
const FeeForm = ({ payer, choose }: FormProps) => {
  const { reportWage, vatWage, totalWage } = useAppSelector((state) => state.user.iranianScore);
  // Keeps the field from being marked as wrong before the first press on the button. After that,
  // the mark follows `payer` and goes away as soon as a deposit is chosen.
  const [wasSubmitted, setSubmitted] = useState(false);

  // The two parts are in rials and the total is in tomans, of ten rials each. A total of 1,234,567
  // is divided to 123,456.7 and shown as 123,457 tomans. A total that isn't an amount shows
  // `UNKNOWN_AMOUNT`.
  const fees = [
    { title: 'هزینه گزارش', value: rials(reportWage) },
    { title: 'مالیات بر ارزش افزوده', value: rials(vatWage) },
    { title: 'جمع کل', value: tomans(totalWage) },
  ];

  // Marks the form as submitted even without a deposit, since that is what brings up the message
  // at the field.
  const handleSubmit = () => {
    setSubmitted(true);
    if (payer) navigate(ROUTE_NAMES.rankingOfIraniansSendCode, { accountNumber: payer });
  };

  return (
    <PaymentLayout title={TITLE} hasBack button buttonLabel="دریافت فایل" onPress={handleSubmit}>
      <GeneralInfoBox
        scale={0.8}
        message="گزارش رتبه‌بندی ایرانیان اطلاعات هویتی، چک‌های برگشتی، اقساط معوق و ضامنان تسهیلات شما را در بر دارد و تصویری کامل از رفتار اعتباری آینده شما به دست می‌دهد."
      />
      <FlatList.CommonList
        data={fees}
        itemTemplate={FeeRow}
        left={0}
        ListHeaderComponent={<FlatListHeader title={TITLE} />}
      />
      <FormContainer style={styles.form}>
        <DepositPicker
          label={DEPOSIT_LABEL}
          sheetSubtitle="برای انتخاب سپرده جهت صدور صورتحساب گزارش حساب ایرانیان کلیک کنید."
          deposit={payer}
          onChange={(deposit) => choose(deposit?.accountNumber)}
          validation={{ isInvalid: wasSubmitted && !payer, message: `${DEPOSIT_LABEL} الزامی است.` }}
        />
      </FormContainer>
    </PaymentLayout>
  );
};

/**
 * The first page of the credit report. A report that was paid for, and that the bank still keeps, opens in place of the
 * fee.
 */
export const RankingOfIraniansContainer = ({ navigation }: ScreenProps<'rankingOfIraniansContainer'>) => {
  const { data: report, loading, failed, reload } = useCurrent(getBoughtReport);
  // Kept here, since the form makes way while the bank is asked again, as it is after a refusal.
  const [payer, choose] = useState<string>();
  // Runs when the page comes into focus, and again if the report arrives while it has it. A report
  // that arrives while another page is in front therefore waits until the customer is back here.
  useFocusEffect(
    useCallback(() => {
      // Replaces the page instead of opening one above it: on going back, this page would find the
      // report again and send the customer forward once more.
      if (report) navigation.replace(ROUTE_NAMES.rankingOfIraniansFinal, { data: report });
    }, [navigation, report]),
  );

  // Strictly null, the answer that there is no report. A looser check would also show the fee
  // during loading or after a failure, to someone who may have paid already.
  if (report === null) return <FeeForm payer={payer} choose={choose} />;
  // A failure doesn't count during a new attempt, so the retry brings the loading state back. That
  // state also covers the moment between a report's arrival and the change of page.
  const hasFailed = failed && !loading;
  return (
    <PaymentLayout title={TITLE} hasBack isLoading={!hasFailed}>
      {hasFailed && <ErrorWidgetContainer missing="وضعیت گزارش شما" getData={() => void reload()} />}
    </PaymentLayout>
  );
};

/**
 * The name takes all the free width, which moves the value to the row's end.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE_AROUND.small,
    paddingEnd: SPACE_AROUND.medium,
    paddingVertical: INNER_CARD_SPACE.xxxSmall,
  },
  name: { flex: 1 },
  form: { marginTop: SPACE_AROUND.medium },
});
