import { View } from 'react-native';
import { MyCards } from '@/components/card/MyCards';
import { CommonList } from '@/components/list/CommonList';
import { CustomText } from '@/components/text/CustomText';
import type { Card } from '@/core/types/card';
import type { Contact } from '@/core/types/contact';
import { Colors } from '@/theme/colors';
import { SPACE_AROUND } from '@/theme/sizes';
import { ListItem } from './ListItem';
import { MenuRow } from './MenuRow';
import { MyDestination } from './MyDestination';
import { MyDevice } from './MyDevice';
import { MyTagList } from './MyTagList';
import { MyTransactions } from './MyTransactions';
import type { TransactionRow } from './transactionRow';

const nothing = () => undefined;

const bookings: TransactionRow[] = [
  {
    transactionDate: '2026-12-20T14:32:00',
    type: { desc: 'خرید' },
    transactionAmountDebit: 1_850_000,
    transactionAmountCredit: 0,
    balance: 128_450_000,
    extraInformation: 'A4471فروشگاه محله',
  },
  {
    transactionDate: '2026-12-20T09:05:00',
    type: { desc: 'واریز حقوق' },
    transactionAmountDebit: 0,
    transactionAmountCredit: 96_500_000,
    balance: 130_300_000,
    extraInformation: 'حقوق آذر',
  },
  {
    transactionDate: '2026-12-19T21:47:00',
    type: { desc: 'انتقال وجه بین‌بانکی ساتنا به حساب دیگران' },
    transactionAmountDebit: 184_527_316_000,
    transactionAmountCredit: 0,
    balance: -1_200_000,
    isTavoro: true,
    tavoroTransaction: { type: 'SATNA', userDescription: 'پیش‌پرداخت خرید خانه، قسط نخست از چهار قسط' },
  },
  {
    transactionDate: '2026-12-18T18:00:00',
    type: { desc: 'هدیه تولد' },
    transactionAmountCredit: 5_000_000,
    balance: null,
    isTavoro: true,
    tavoroTransaction: { type: 'PRESENT_RECEIVE' },
  },
  {
    transactionDate: '2026-12-27',
    type: { desc: 'اجاره خانه' },
    transactionAmountDebit: 95_000_000,
    icon: 'Calender',
  },
];

const cards: Card[] = [
  {
    id: 1,
    pan: '6815304122789017',
    title: 'کارت روزانه',
    currentBalance: 128_450_000,
    expireYear: '07',
    expireMonth: '03',
    bank: {},
  },
  {
    id: 2,
    pan: '6815304177043627',
    title: 'کارت خرید خانه و هزینه‌های مشترک خانواده',
    currentBalance: 184_527_316_000,
    expireYear: '08',
    expireMonth: '11',
    status: { name: 'WARM' },
    bank: {},
  },
];

const LOGO =
  'PHN2ZyB4bWxucz0iaHR0cDovL3d3dy53My5vcmcvMjAwMC9zdmciIHZpZXdCb3g9IjAgMCAyNCAyNCI+PHJlY3Qgd2lkdGg9IjI0IiBoZWlnaHQ9IjI0IiByeD0iNiIgZmlsbD0iIzAwNzgzNCIvPjxjaXJjbGUgY3g9IjEyIiBjeT0iMTIiIHI9IjYiIGZpbGw9Im5vbmUiIHN0cm9rZT0iI2ZmZiIgc3Ryb2tlLXdpZHRoPSIyLjUiLz48L3N2Zz4=';
const bank = { logo: { mimeType: 'image/svg+xml', data: LOGO } };

const contacts: Contact[] = [
  { number: '6815301855209478', contactType: 'CARD', title: 'اجاره خانه', bank, automaticTransfer: { id: 1 } },
  { number: '850990000000010204471001', contactType: 'IBAN', title: 'شرکت بازرگانی آینده‌سازان خاورمیانه' },
  { number: '0010204471009', contactType: 'DEPOSIT', bank },
];

const CardRow = ({ item }: { item: Card }) => <MyCards item={item} onCardPress={nothing} />;

const column = { gap: 1 } as const;

export const states = {
  transactions: () => (
    <View style={column}>
      {bookings.map((item) => (
        <MyTransactions key={item.transactionDate} item={item} isPressable press={nothing} />
      ))}
    </View>
  ),
  menu: () => (
    <View style={{ gap: SPACE_AROUND.medium }}>
      <MenuRow icon="LoanListColor" title="تسهیلات فعال" subtitle="مبلغ قسط و زمان تسویه" onPress={nothing} />
      <MenuRow icon="investmentsFund" title="صندوق املاک" subtitle="هنوز آغاز نشده است" disabled onPress={nothing} />
    </View>
  ),
  cards: () => <CommonList data={cards.map((card) => ({ ...card, bank }))} itemTemplate={CardRow} left={44} />,
  destinations: () => (
    <View style={column}>
      {contacts.map((item) => (
        <MyDestination key={item.number} item={item} touchable hasEditButton onPress={nothing} onEditPress={nothing} />
      ))}
    </View>
  ),
  devices: () => (
    <View style={column}>
      <MyDevice
        item={{
          model: 'Galaxy A54',
          ip: '5.112.40.18',
          lastLoginDate: Date.now() - 3_600_000,
          appVersion: '2.4.1',
          current: true,
        }}
      />
      <MyDevice
        item={{
          model: 'Chrome 147 on Windows 11, Home Edition',
          ip: '2a01:5ec0:1804::1',
          lastLoginDate: '2026-10-02',
          appVersion: '2.3.0',
        }}
      />
    </View>
  ),
  tags: () => (
    <View style={{ gap: SPACE_AROUND.medium }}>
      <MyTagList
        item={{
          title: 'سرعت غیرمجاز',
          subtitle: '1405/9/28',
          amount: 3_300_000,
          description: 'سیصد و سی هزار تومان',
          tag: { color: 'RED', label: 'پرداخت نشده' },
        }}
        onItemPress={nothing}
      />
      <MyTagList
        item={{
          title: 'توقف در محل ممنوع و سد معبر',
          subtitle: '1405/9/2',
          customElement: <CustomText textMessage="در انتظار تایید" />,
        }}
      />
    </View>
  ),
  list: () => (
    <ListItem
      icon="Bell"
      iconColor={Colors.primary}
      title="رمز شما تغییر کرد"
      description="از این پس با رمز تازه وارد شوید."
      leftTitle="1405/9/28"
      leftDescription="14:32"
      pressable
    />
  ),
};
