import { useState } from 'react';
import { Detail } from '@/components/cardbox/Detail';
import { FormContainer } from '@/components/cardbox/FormContainer';
import { CommonInput } from '@/components/input/CommonInput';
import { RefreshControl } from '@/components/refresh/RefreshControl';
import { SPACE_AROUND } from '@/theme/sizes';
import { PaymentLayout } from './PaymentLayout';

const nothing = () => undefined;

const Bill = () => {
  const [values, setValues] = useState({ bill: '', payment: '' });
  return (
    <PaymentLayout
      title="پرداخت قبض"
      hasBack
      hasCancel
      onLeftIconPress={nothing}
      button
      buttonLabel="استعلام"
      refreshControl={<RefreshControl refreshing={false} onRefresh={nothing} />}
    >
      <FormContainer
        title="قبض خدماتی"
        description="شناسه قبض و شناسه پرداخت روی قبض نوشته شده است."
        style={{ gap: SPACE_AROUND.small }}
      >
        <CommonInput
          label="شناسه قبض"
          inputMode="numeric"
          value={values.bill}
          onChangeText={(bill) => setValues({ ...values, bill })}
        />
        <CommonInput
          label="شناسه پرداخت"
          inputMode="numeric"
          value={values.payment}
          onChangeText={(payment) => setValues({ ...values, payment })}
        />
      </FormContainer>
    </PaymentLayout>
  );
};

const TopUp = ({ loading = false, isLoading = false }) => {
  const [byItself, setByItself] = useState(false);
  return (
    <PaymentLayout title="تایید پرداخت" hasBack button buttonLabel="پرداخت" loading={loading} isLoading={isLoading}>
      <Detail
        paymentData={{ title: 'شارژ همراه اول', subTitle: '۰۹۱۲ ۳۴۵ ۶۷۸۹', operator: 'MCI' }}
        amount={200_000}
        data={[
          { key: 'data_1', label: 'نوع شارژ', description: 'مستقیم' },
          { key: 'data_2', label: 'برداشت از', description: 'حساب روزانه، ۱۰۲۰۴۴۷۱' },
        ]}
        directDebit
        directDebitSwitchValue={byItself}
        onDirectDebitSwitch={() => setByItself(!byItself)}
      />
    </PaymentLayout>
  );
};

export const states = {
  bill: Bill,
  'final check': () => <TopUp />,
  paying: () => <TopUp loading />,
  waiting: () => <TopUp isLoading />,
};
