import { useState } from 'react';
import { View } from 'react-native';
import { Detail } from '@/components/cardbox/Detail';
import { FormContainer } from '@/components/cardbox/FormContainer';
import { CommonInput } from '@/components/input/CommonInput';
import { CustomText } from '@/components/text/CustomText';
import { MONEY_MASK } from '@/core/constants/inputs';
import { Colors } from '@/theme/colors';
import { SPACE_AROUND } from '@/theme/sizes';
import { TransferLayout } from './TransferLayout';

const nothing = () => undefined;
const page = { padding: SPACE_AROUND.medium, gap: SPACE_AROUND.medium } as const;

const summary = [
  { key: 'data_1', label: 'برداشت از', description: 'حساب روزانه، ۱۰۲۰۴۴۷۱' },
  { key: 'data_2', label: 'واریز به', description: 'فاطمه‌سادات حسینی‌نژاد فرد اصفهانی' },
  { key: 'data_3', label: 'بابت', description: 'اجاره آذر' },
];

const Amount = ({ loading = false }: { loading?: boolean }) => {
  const [values, setValues] = useState({ amount: '', from: '', to: '', note: '' });
  const field = (name: keyof typeof values) => ({
    value: values[name],
    onChangeText: (text: string) => setValues((before) => ({ ...before, [name]: text })),
  });
  return (
    <TransferLayout
      header={
        <CustomText
          textMessage="از «حساب روزانه» به «اجاره خانه»"
          thin
          style={{ paddingVertical: SPACE_AROUND.small }}
        />
      }
      headerTitle="مبلغ انتقال"
      hasBack
      hasCancel
      hasButton
      buttonLabel="ادامه"
      loading={loading}
    >
      <View style={page}>
        <FormContainer style={{ gap: SPACE_AROUND.medium }}>
          <CommonInput
            label="مبلغ"
            placeholder="مبلغ به ریال"
            inputMode="numeric"
            maskInput
            maskOptions={MONEY_MASK}
            {...field('amount')}
          />
          <CommonInput label="شرح برای خودتان" placeholder="بابت چه؟" {...field('from')} />
          <CommonInput label="شرح برای گیرنده" placeholder="گیرنده این را می‌بیند" {...field('to')} />
          <CommonInput label="شناسه واریز" placeholder="اگر گیرنده خواسته است" {...field('note')} />
        </FormContainer>
      </View>
    </TransferLayout>
  );
};

export const states = {
  amount: () => <Amount />,
  sending: () => <Amount loading />,
  receipt: () => (
    <TransferLayout
      header
      headerContent={false}
      headerTitle="رسید انتقال وجه"
      screen="receipt"
      onPress={nothing}
      onShare={nothing}
    >
      <View style={page}>
        <Detail
          paymentData={{ title: 'انتقال به کارت', subTitle: 'انجام شد' }}
          amount={45_000_000}
          hasDate
          transactionDate="چهارشنبه، ۱۲ آذر ۱۴۰۴، ساعت ۱۸:۱۰"
          originKey="۱۴۰۴۰۹۱۲۰۰۳۸"
          data={summary}
          switchButton={false}
        />
      </View>
    </TransferLayout>
  ),
  details: () => (
    <TransferLayout
      header
      headerContent={false}
      headerTitle="جزئیات تراکنش"
      hasBack
      hasEdit
      onEditPress={nothing}
      hasButton
      buttonLabel="انتقال دوباره"
      share
      onShare={nothing}
    >
      <View style={page}>
        <Detail paymentData={{ title: 'انتقال به کارت', subTitle: 'انجام شد' }} data={summary} switchButton={false} />
      </View>
    </TransferLayout>
  ),
  tab: () => (
    <TransferLayout
      header
      headerContent={false}
      headerTitle="سرویس‌ها"
      leftIcon="Voice"
      leftIconLabel="فرمان صوتی"
      leftIconFunctions={nothing}
      scrollable={false}
      hasTab
      hasButton
      buttonLabel="ادامه"
    >
      <CustomText textMessage="نوار زبانه‌ها روی پایین صفحه می‌آید." color={Colors.lightDark} style={page} />
    </TransferLayout>
  ),
};
