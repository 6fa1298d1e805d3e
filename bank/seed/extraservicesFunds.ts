/*
 * Defines the investment funds and gives Sara a past in them. `registerIn` returns her holding in
 * a fund, and the seed then writes the units and orders straight into it, without placing any
 * order.
 */
import type { Books } from '../books';
import { DAY_MS } from '../books/clock';
import type { Customer } from '../books/customers';
import { registerIn, type Fund } from '../books/funds';

/**
 * `satisfies` checks every entry against `Fund` but keeps the exact keys, so a misspelt
 * `FUNDS.nilavand` doesn't compile.
 */
export const FUNDS = {
  nilavand: {
    dsCode: 10915,
    title: 'صندوق نیلاوند',
    description: 'درآمد ثابت، با پرداخت سود ماهانه',
    enabled: true,
    takesOrders: true,
    purchaseNav: 1_012_400,
    saleNav: 1_010_850,
  },
  gold: {
    dsCode: 11420,
    title: 'صندوق زرین',
    description: 'سرمایه‌گذاری در گواهی سپرده طلا',
    information: 'درخواست‌ها با قیمت پایان روز اجرا می‌شوند.\nارزش واحدها با قیمت طلا تغییر می‌کند.',
    enabled: true,
    takesOrders: true,
    purchaseNav: 254_000,
    saleNav: 251_300,
  },
  shares: {
    dsCode: 11873,
    title: 'صندوق سهامی افق',
    description: 'صدور و ابطال تا پایان مجمع بسته است',
    enabled: true,
    takesOrders: false,
    purchaseNav: 3_480_000,
    saleNav: 3_452_000,
  },
  property: {
    dsCode: 12050,
    title: 'صندوق املاک و مستغلات',
    description: 'پذیره‌نویسی هنوز آغاز نشده است',
    enabled: false,
    takesOrders: false,
    purchaseNav: 1_000_000,
    saleNav: 1_000_000,
  },
} satisfies Record<string, Fund>;

/**
 * Gives Sara units that she bought before her deposits' statements begin. She hasn't registered in the gold fund yet.
 */
export function seedFunds({ clock }: Books, sara: Customer): void {
  const daysAgo = (days: number) => clock.now() - days * DAY_MS;
  const holding = registerIn(sara, FUNDS.nilavand);
  // This total is written by hand and must agree with the orders below: 15 bought less 3 sold is
  // 12. The 4 units of the order with status 5 aren't counted.
  holding.units = 12;
  holding.orders.push(
    { id: 880_101, isPurchase: true, amount: 15_045_000, units: 15, at: daysAgo(140), status: 2 },
    { id: 880_102, isPurchase: true, amount: 5_000_000, units: 4, at: daysAgo(95), status: 5 },
    { id: 880_103, isPurchase: false, amount: 3_021_000, units: 3, at: daysAgo(95), status: 2 },
  );
  // She is registered here too, but gets no units or orders.
  registerIn(sara, FUNDS.shares);
}
