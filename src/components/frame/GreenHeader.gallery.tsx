import { Colors } from '@/theme/colors';
import { GreenHeader } from './GreenHeader';

const nothing = () => undefined;

export const states = {
  'back and more': () => <GreenHeader headerTitle="تسهیلات من" hasBack hasEdit onEditPress={nothing} />,
  number: () => (
    <GreenHeader
      headerTitle="۱۰۲۰۴۴۷۱"
      headerSubtitle="قرض‌الحسنه جاری"
      hasBack
      hasEdit
      hasCancel
      onCancelPress={nothing}
    />
  ),
  card: () => <GreenHeader headerTitle="۶۸۱۵ ۳۰۱۸ ۵۵۲۰ ۹۴۷۸" writingDirection="ltr" hasBack headerIcon="Mobile" />,
  'long title': () => (
    <GreenHeader
      headerTitle="ثبت درخواست گشایش حساب سپرده سرمایه‌گذاری بلندمدت"
      hasBack
      hasCancel
      onCancelPress={nothing}
    />
  ),
  loading: () => <GreenHeader loading hasBack hasEdit />,
  white: () => (
    <GreenHeader
      headerTitle="احراز هویت"
      hasBack
      hasCancel
      onCancelPress={nothing}
      color={Colors.dark}
      backgroundColor={Colors.light}
      height={50}
    />
  ),
};
