import { perCustomer, type Customer } from '../books/customers';
import { PEOPLE } from './people';

export const isMerchant = (customer: Customer) => customer.nationalCode === PEOPLE.kaveh.nationalCode;

export const MERCHANTS_HOME = [
  'ms_terminal',
  'digital_rial',
  'pos_club',
  'mirvo_card',
  'kuknos_wallet',
  'loan',
  'club',
  'digital_present',
  'goal',
];

/** The purchases, top-ups and bills of a day, in thousands of rials. In a list of days, today comes last. */
type Takings = [purchases: number, topUps: number, bills: number];

const week = (...days: Takings[]) => days;

/** Data of the bank's partners about a customer, which Home only shows. Tests may change it. */
export const partnersOf = perCustomer(() => ({
  points: [{ point: 1250 }],
  goals: [
    { title: 'دوچرخه', totalPrice: 240_000_000, savedPrice: 90_000_000 },
    { title: 'سفر نوروز', totalPrice: 600_000_000, savedPrice: 24_000_000 },
    { title: 'کوره‌ی تازه', totalPrice: 150_000_000, savedPrice: 162_000_000 },
  ],
  brandedCards: [
    {
      pan: '6815301012345678',
      cardState: { color: '#24598f' },
      cashPoint: 0,
      availablePoint: 3400,
      upgradePoint: 60,
      yesterdayBalance: 8_400_000,
    },
    { pan: '6815301087654321', availablePoint: 120 },
  ],
  terminals: [
    {
      faName: 'کارگاه سفال',
      terminalNo: '10203040',
      days: week(
        [18_400, 2_000, 4_100],
        [26_900, 3_500, 0],
        [21_300, 1_000, 9_800],
        [38_200, 6_500, 2_400],
        [31_000, 4_000, 5_600],
        [44_700, 2_500, 12_300],
        [29_500, 5_000, 3_900],
      ),
    },
    { faName: 'غرفه‌ی جمعه‌بازار', terminalNo: '10203057', days: week() },
  ],
  merchantPoints: [
    { value: 1875, title: 'امتیاز این ماه' },
    { value: 24_630, title: 'همه‌ی امتیازها' },
  ],
}));
