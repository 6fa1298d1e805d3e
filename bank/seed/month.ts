/*
 * Describes one month of a family's money as a list of orders, each with a day and an hour, and
 * leaves the booking to the caller. Small helpers build the entries: one for plain orders, one for
 * purchases and one for transfers that Sara orders herself. Prices depend on the month number and
 * the day alone, so the same month gives the same amounts each time. The outside parties are
 * shared objects, and the standing order seeding finds the rent by comparing with the landlord
 * object itself.
 */
import { nameOf, type Customer } from '../books/customers';
import type { Account, Kind, Order, Party } from '../books/ledger';
import { cardNumber, iban, OWN_CARDS } from '../books/numbers';
import { partyOf } from '../views/parties';

/** People and companies outside the bank that send money to the family or get money from it. */
export const OUTSIDERS = {
  employer: { name: 'شرکت نوآوران پارس', number: iban('4400012', '012').slice(2), contactType: 'IBAN' },
  landlord: { name: 'محمود جعفری', number: iban('1130456700', '017').slice(2), contactType: 'IBAN' },
  mother: { name: 'پروین احمدی', number: cardNumber('603799', 701_234_561), contactType: 'CARD' },
  friend: { name: 'نگار فرهادی', number: cardNumber('610433', 780_045_127), contactType: 'CARD' },
} satisfies Record<string, Party>;

/** The serial number of Sara's card for everyday use. */
export const MAIN_CARD = 101_234_567;

/**
 * The order matters, because monthOf takes the gas bill first and the electricity bill second.
 */
const BILLS = [
  { name: 'قبض گاز', number: '5120044803217', type: 'GAS' },
  { name: 'قبض برق', number: '8234511203124', type: 'ELECTRICITY' },
] as const;

export type Family = { sara: Customer; daily: Account; savings: Account; house: Account; brothers: Account };

/** One month of a family: salary, rent, savings, shopping, bills. Each entry begins with the day and the hour. */
export function monthOf({ sara, daily, savings, house, brothers }: Family, month: number) {
  // The daily account as a party. It pays for purchases, transfers and bills, and it receives the
  // salary.
  const own = partyOf(daily);
  // The same account, but shown by its card number, for the card-to-card transfers.
  const from: Party = { ...own, number: cardNumber(OWN_CARDS, MAIN_CARD), contactType: 'CARD' };
  const [gas, electricity] = BILLS;
  // Odd months bring the electricity bill and even months the gas bill: month 3 is electricity,
  // month 4 is gas.
  const bill = month % 2 ? electricity : gas;
  const ownPhone: Party = { name: nameOf(sara), number: sara.phoneNumber, contactType: 'PHONE_CHARGE' };
  const firm = (name: string): Party => ({ name, number: '', contactType: 'CARD' });
  // Varies the prices slightly from month to month.
  const about = (amount: number, day: number) =>
    amount + (((month * 7 + day * 3) % 9) - 4) * 10_000 * Math.ceil(amount / 4_000_000);

  const booked = (day: number, hour: number, order: Order) => ({ day, hour, order });
  // A purchase varies with its day and month. For 18,400,000 on day 3, month 0 gives (9 % 9) - 4 =
  // -4 steps of 50,000, so 18,200,000, and month 1 gives (16 % 9) - 4 = 3 steps, so 18,550,000. A
  // price up to 4,000,000 moves by at most 40,000.
  const bought = (day: number, hour: number, description: string, price: number) =>
    booked(day, hour, { kind: 'PURCHASE', from: own, to: firm(description), amount: about(price, day), description });
  // Sets orderedBy, which the search for past rents depends on. As more is spread last, it can
  // replace from with the card.
  const sent = (day: number, hour: number, kind: Kind, to: Party, amount: number, more: Partial<Order> = {}) =>
    booked(day, hour, { kind, from: own, to, amount, orderedBy: sara, ...more });

  // Entries run in order of time, from day 1 to day 29. The salary comes at 9 and the rent leaves
  // at 18 on the same day, so the money is there first. Salary, rent and transfers are fixed
  // amounts, while purchases and the bill vary.
  return [
    booked(1, 9, {
      kind: 'SALARY',
      from: OUTSIDERS.employer,
      to: own,
      amount: 385_000_000,
      description: 'حقوق ماهانه',
    }),
    sent(1, 18, 'PAYA', OUTSIDERS.landlord, 130_000_000, { userDescription: 'اجاره خانه' }),
    sent(2, 10, 'NORMAL', partyOf(house), 50_000_000, { userDescription: 'پس‌انداز ماهانه' }),
    bought(3, 19, 'فروشگاه زنجیره‌ای افق سبز', 18_400_000),
    sent(5, 12, 'CARD', OUTSIDERS.mother, 20_000_000, { from, userDescription: 'برای مامان' }),
    bought(7, 13, 'رستوران باغ بهار', 6_900_000),
    sent(9, 20, 'CHARGE', ownPhone, 500_000, {
      extraInformation: { operatorCode: 'MCI', cellNumber: sara.phoneNumber, chargeType: 'NORMAL' },
    }),
    bought(10, 18, 'نانوایی سنگک محله', 640_000),
    bought(12, 17, 'میوه‌فروشی بهشت', 7_200_000),
    sent(14, 11, 'BILL', { ...bill, contactType: 'BILL' }, about(3_150_000, 14), {
      extraInformation: { billId: bill.number, billType: bill.type },
    }),
    booked(15, 8, {
      kind: 'INTEREST',
      from: firm('بانک دوراوی'),
      to: partyOf(house),
      amount: 8_300_000,
      description: 'سود سپرده بلندمدت',
    }),
    bought(17, 21, 'داروخانه شبانه‌روزی مهر', 2_350_000),
    sent(19, 16, 'NORMAL', partyOf(brothers), 10_000_000, { userDescription: 'سهم هدیه تولد' }),
    bought(21, 19, 'کتاب‌فروشی سپیدار', 3_800_000),
    booked(22, 14, {
      kind: 'CASH',
      from: own,
      to: firm('خودپرداز'),
      amount: 5_000_000,
      description: 'برداشت از خودپرداز',
    }),
    sent(24, 10, 'NORMAL', partyOf(savings), 15_000_000, { userDescription: 'برای سفر شمال' }),
    bought(26, 18, 'فروشگاه زنجیره‌ای افق سبز', 14_900_000),
    sent(28, 22, 'CARD', OUTSIDERS.friend, 4_500_000, { from, userDescription: 'دُنگ کافه' }),
    bought(29, 9, 'تاکسی اینترنتی', 1_180_000),
  ];
}
