import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Modal } from '@/components/dialog/Modal';
import { Common } from '@/theme/common';
import { DetailsPopup } from './DetailsPopup';
import { Details } from './Details';

const nothing = () => undefined;

const details = [
  { name: 'شماره شبا', value: 'IR850990000000010204471001' },
  { name: 'شماره کارت', value: '6815 3041 2278 9017' },
  { name: 'صاحب حساب', value: 'مشتری نمونه با نام خانوادگی بسیار بلند که در یک خط جا نمی‌شود' },
  { name: 'شعبه', value: '' },
  { name: 'تاریخ', value: '1404/09/12', icon: 'Calender' },
] as const;

const mainActions = [
  { title: 'برداشت از', icon: 'ArrowDown', value: 'card', method: nothing },
  { title: 'واریز به', icon: 'ArrowUp', value: 'card', method: nothing },
  { title: 'اشتراک گذاری', icon: 'Share', method: nothing },
  { title: 'منتخب', icon: 'Star', toggleIcon: 'StarFill', toggleValue: 'favorite', method: nothing },
] as const;
const secondaryAction = [
  { title: 'کپی شماره شبا', icon: 'CopyDeposit', value: 'shaba', method: nothing },
  { title: 'کپی شماره کارت', icon: 'CopyCard', value: 'pan', method: nothing },
] as const;

const card = {
  type: 'card',
  title: '6815304122789017',
  pan: '6815304122789017',
  subtitle: 'مشتری نمونه',
  balance: 128_450_000,
  shaba: 'IR850990000000010204471001',
  branchName: 'میدان ونک',
  branchCode: '1204',
  card: 'این کارت',
  favorite: true,
};

const Popup = ({ loading = false }) => {
  const [open, setOpen] = useState(false);
  return (
    <>
      <Button buttonLabel="جزئیات کارت" onSubmit={() => setOpen(true)} />
      <Modal
        modalVisible={open}
        onScreen
        onRequestClose={() => setOpen(false)}
        content={
          <DetailsPopup
            {...card}
            hasDetails={!loading}
            loading={loading}
            {...{ mainActions, secondaryAction }}
            onDetailsPress={nothing}
          />
        }
      />
    </>
  );
};

export const states = {
  rows: () => (
    <View style={Common.cardContainer}>
      <Details details={details} />
    </View>
  ),
  columns: () => (
    <View style={Common.cardContainer}>
      <Details details={details} direction="column" />
    </View>
  ),
  'a card': () => <DetailsPopup {...card} hasDetails {...{ mainActions, secondaryAction }} onDetailsPress={nothing} />,
  'a deposit': () => (
    <DetailsPopup hasDetails title="10204471" subtitle="قرض‌الحسنه جاری" balance={0} onDetailsPress={nothing} />
  ),
  'over a page': Popup,
  loading: () => <DetailsPopup loading />,
};
