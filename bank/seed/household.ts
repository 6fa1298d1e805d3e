import type { Books } from '../books';
import { nameOf, type Customer } from '../books/customers';
import { favouritesOf } from '../books/favourites';
import type { Account, Order, Party } from '../books/ledger';
import { cardNumber, depositNumber, iban, OWN_CARDS } from '../books/numbers';
import { contactsOf } from '../routes/contacts';
import { messagesOf } from '../routes/messages';
import { partyOf } from '../views/parties';
import { persianDate } from '../views/persian';

const DAY = 24 * 60 * 60_000;
const MONTHS = 5;

const DAILY = { code: '010', name: 'سپرده کوتاه‌مدت' };
const LONG = { code: '030', name: 'سپرده بلندمدت یک‌ساله' };
const SAVINGS = { code: '020', name: 'قرض‌الحسنه پس‌انداز' };
const BUSINESS = { code: '015', name: 'سپرده تجاری' };

/** People and firms outside the bank with whom the household deals. */
export const OUTSIDERS = {
  employer: { name: 'شرکت نوآوران پارس', number: iban('4400012', '012').slice(2), contactType: 'IBAN' },
  landlord: { name: 'محمود جعفری', number: iban('1130456700', '017').slice(2), contactType: 'IBAN' },
  mother: { name: 'پروین احمدی', number: cardNumber('603799', 701_234_561), contactType: 'CARD' },
  friend: { name: 'نگار فرهادی', number: cardNumber('610433', 780_045_127), contactType: 'CARD' },
} satisfies Record<string, Party>;

const shop = (name: string): Party => ({ name, number: '', contactType: 'CARD' });

type Plan = [day: number, hour: number, order: Order];

/** One month of a family: salary, rent, savings, shopping, bills. */
function month(own: { daily: Account; savings: Account; house: Account }, brother: Account, sara: Customer, index: number): Plan[] {
  const daily = partyOf(own.daily);
  // Prices are never quite the same two months in a row.
  const about = (amount: number, day: number) => amount + (((index * 7 + day * 3) % 9) - 4) * 10_000 * Math.ceil(amount / 4_000_000);
  const buy = (day: number, hour: number, name: string, amount: number): Plan =>
    [day, hour, { kind: 'PURCHASE', from: daily, to: shop(name), amount: about(amount, day), description: name }];
  const app = (order: Omit<Order, 'from' | 'orderedBy'>): Order => ({ from: daily, orderedBy: sara, ...order });
  const bill = index % 2 ? { name: 'قبض برق', type: 'ELECTRICITY', id: '8234511203124' } : { name: 'قبض گاز', type: 'GAS', id: '5120044803217' };

  return [
    [1, 9, { kind: 'SALARY', from: OUTSIDERS.employer, to: daily, amount: 385_000_000, description: 'حقوق ماهانه' }],
    [1, 18, app({ kind: 'PAYA', to: OUTSIDERS.landlord, amount: 130_000_000, userDescription: 'اجاره خانه' })],
    [2, 10, app({ kind: 'NORMAL', to: partyOf(own.house), amount: 50_000_000, userDescription: 'پس‌انداز ماهانه' })],
    buy(3, 19, 'فروشگاه زنجیره‌ای افق سبز', 18_400_000),
    [5, 12, app({ kind: 'CARD', to: OUTSIDERS.mother, amount: 20_000_000, userDescription: 'برای مامان' })],
    buy(7, 13, 'رستوران باغ بهار', 6_900_000),
    [9, 20, app({ kind: 'CHARGE', to: { name: nameOf(sara), number: sara.phoneNumber, contactType: 'PHONE_CHARGE' }, amount: 500_000, extraInformation: { operatorCode: 'MCI', cellNumber: sara.phoneNumber } })],
    buy(10, 18, 'نانوایی سنگک محله', 640_000),
    buy(12, 17, 'میوه‌فروشی بهشت', 7_200_000),
    [14, 11, app({ kind: 'BILL', to: { name: bill.name, number: bill.id, contactType: 'BILL' }, amount: about(3_150_000, 14), extraInformation: { billId: bill.id, billType: bill.type } })],
    [15, 8, { kind: 'INTEREST', from: shop('بانک دوراوی'), to: partyOf(own.house), amount: 8_300_000, description: 'سود سپرده بلندمدت' }],
    buy(17, 21, 'داروخانه شبانه‌روزی مهر', 2_350_000),
    [19, 16, app({ kind: 'NORMAL', to: partyOf(brother), amount: 10_000_000, userDescription: 'سهم هدیه تولد' })],
    buy(21, 19, 'کتاب‌فروشی سپیدار', 3_800_000),
    [22, 14, { kind: 'CASH', from: daily, to: shop('خودپرداز'), amount: 5_000_000, description: 'برداشت از خودپرداز' }],
    [24, 10, app({ kind: 'NORMAL', to: partyOf(own.savings), amount: 15_000_000, userDescription: 'برای سفر شمال' })],
    buy(26, 18, 'فروشگاه زنجیره‌ای افق سبز', 14_900_000),
    [28, 22, app({ kind: 'CARD', to: OUTSIDERS.friend, amount: 4_500_000, userDescription: 'دُنگ کافه' })],
    buy(29, 9, 'تاکسی اینترنتی', 1_180_000),
  ];
}

/** Gives the first customer accounts, cards and some months behind her, and her brother an account. */
export function seedHousehold({ ledger, cards, clock }: Books, sara: Customer, brother: Customer): void {
  const open = (owner: Customer, serial: number, title: string, type: Account['type']) =>
    ledger.open({ owner, accountNumber: depositNumber(serial), title, type });
  const daily = open(sara, 1234567, 'خرج خانه', DAILY);
  const house = open(sara, 1234601, 'پیش‌پرداخت خانه', LONG);
  const savings = open(sara, 1234688, 'سفر شمال', SAVINGS);
  const studio = open(sara, 1234702, 'کارگاه سفال', BUSINESS);
  const his = open(brother, 2200145, 'حساب اصلی', DAILY);

  const today = clock.now() - (clock.now() % DAY);
  const start = today - (MONTHS * 30 + 3) * DAY;
  const opening: [Account, number][] = [[daily, 64_000_000], [house, 900_000_000], [savings, 35_000_000], [studio, 126_000_000], [his, 210_000_000]];
  for (const [account, amount] of opening) {
    ledger.move({ kind: 'OPENING', from: { name: nameOf(account.owner), number: '', contactType: 'CARD' }, to: partyOf(account), amount }, start);
  }
  for (let index = MONTHS - 1; index >= 0; index--) {
    for (const [day, hour, order] of month({ daily, savings, house }, his, sara, index)) {
      ledger.move(order, today - ((index + 1) * 30 - day) * DAY + hour * 60 * 60_000 - 3.5 * 60 * 60_000);
    }
  }

  const expireYear = String(Number(persianDate(clock.now())[0]) + 3).slice(-2);
  const card = (account: Account, serial: number, title: string, color: string | undefined, secrets: { cvv2: string; pin: string }) =>
    cards.push({
      id: cards.length + 1,
      holder: account.owner,
      pan: cardNumber(OWN_CARDS, serial),
      title,
      expireYear,
      expireMonth: '07',
      color,
      own: { account, kind: 'MAIN_CARD', status: 'ACTIVE', ...secrets },
    });
  card(daily, 101234567, 'کارت اصلی', undefined, { cvv2: '123', pin: '1234567' });
  card(savings, 101234699, 'کارت سفر', '#1677ff', { cvv2: '456', pin: '7654321' });
  card(his, 102200145, 'کارت رضا', undefined, { cvv2: '789', pin: '1112223' });
  cards.push({ id: cards.length + 1, holder: sara, pan: cardNumber('603799', 790_441_230), title: 'کارت بانک ملی', expireYear, expireMonth: '11' });

  favouritesOf(sara).deposits.push(daily.id, house.id);
  favouritesOf(sara).cards.push(1);
  contactsOf(sara).push(...[OUTSIDERS.mother, OUTSIDERS.landlord, OUTSIDERS.friend, partyOf(his)].map((party, index) => ({ id: index + 1, ...party })));
  messagesOf(sara).push(
    { uniqueId: 'm3', title: 'سود سپرده واریز شد', description: 'سود این ماه به سپرده «پیش‌پرداخت خانه» واریز شد.', createdDate: today - DAY, readAt: null },
    { uniqueId: 'm2', title: 'کارت تازه شما آماده است', description: 'کارت سفر را از بخش کارت‌ها ببینید.', createdDate: today - 6 * DAY, readAt: null },
    { uniqueId: 'm1', title: 'به تاورو خوش آمدید', description: 'حساب‌ها و پرداخت‌های شما از این پس در یک جاست.', createdDate: today - 40 * DAY, readAt: today - 39 * DAY },
  );
}
