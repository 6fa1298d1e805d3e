import type { ComponentProps } from 'react';
import type { Deposit } from '@/core/types/deposit';
import { DepositCard } from './DepositCard';

const nothing = () => undefined;

const daily: Deposit = {
  id: 1,
  accountNumber: '0200123456707',
  title: 'حساب روزانه',
  type: { name: 'قرض‌الحسنه جاری' },
  currentBalance: 128_450_000,
};
const house: Deposit = {
  id: 2,
  accountNumber: '0200123460100',
  title: 'پس‌انداز مشترک خرید خانه و هزینه‌های خانواده بزرگ',
  type: { name: 'سپرده بلندمدت پنج‌ساله با سود ماهانه' },
  currentBalance: 184_527_316_000,
};
const workshop: Deposit = {
  ...daily,
  id: 3,
  accountNumber: '0200123470209',
  title: 'کارگاه',
  businessFlag: true,
  currentBalance: 0,
};

const Example = (props: Partial<ComponentProps<typeof DepositCard>>) => (
  <DepositCard
    loading={false}
    failed={false}
    expected={2}
    title="سپرده‌ها"
    onRetry={nothing}
    onPress={nothing}
    onLongPress={nothing}
    onAllPress={nothing}
    onEditPress={nothing}
    {...props}
  />
);

export const states = {
  many: () => <Example deposits={[daily, house, workshop]} total={6} />,
  one: () => <Example deposits={[daily]} total={1} />,
  loading: () => <Example loading />,
  failed: () => <Example failed />,
  'none chosen': () => <Example deposits={[]} total={4} />,
};
