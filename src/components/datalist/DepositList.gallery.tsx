/*
 * Provides sample deposits that show `DepositList` filled, loading and without favourites. The
 * entries include a long title, a large balance, a business deposit and a blocked one, to try the
 * layout with uneven content.
 */
import { DepositList } from './DepositList';

/**
 * Derives the account number from the id, so 19 gives "10204489". `more` is spread last and can
 * therefore also replace a field set here.
 */
const deposit = (id: number, title: string, type: string, currentBalance: number, more = {}) => ({
  id,
  accountNumber: String(10204470 + id),
  title,
  type: { name: type },
  currentBalance,
  ...more,
});

const favoriteItems = [
  deposit(1, 'حساب روزانه', 'قرض‌الحسنه جاری', 128_450_000),
  deposit(19, 'پس‌انداز خانه و آینده فرزندان خانواده', 'سپرده سرمایه‌گذاری کوتاه‌مدت', 184_527_316_000),
  deposit(7, 'کارگاه', 'سپرده حقوقی', 412_900_000, { businessFlag: true }),
];
const otherItems = [
  deposit(42, 'سفر', 'قرض‌الحسنه پس‌انداز', 36_750_000),
  deposit(60, 'سپرده یک‌ساله', 'سپرده بلندمدت', 750_000_000, { status: 'BLOCKED' }),
];

// Replaces the margins of the gallery's page with a padding, so that the cards' shadows aren't cut.
const page = { style: { marginHorizontal: -16 }, contentStyle: { padding: 16 } };

export const states = {
  deposits: () => <DepositList {...page} deposits={{ favoriteItems, otherItems }} />,
  // Without `deposits` both lists show their skeletons. The empty array in the next entry counts
  // as loaded instead.
  loading: () => <DepositList {...page} />,
  'no favourites': () => <DepositList {...page} deposits={{ favoriteItems: [], otherItems }} />,
};
