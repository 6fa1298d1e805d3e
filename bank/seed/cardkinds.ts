/*
 * Gives one customer an example card for each entry of `CARD_NUMBERS`. `add` pushes a card to the
 * books, and `purse` opens a separate account with a fixed history for the kinds that don't draw
 * on a deposit. The other own cards share `daily` or `savings`, so several cards can show the same
 * balance. Both deposits must exist beforehand, and the holder is taken from `daily`.
 */
import type { Books } from '../books';
import { CARD_ACCOUNT } from '../books/accountTypes';
import { USUAL_SECRETS, type Card } from '../books/cards';
import type { Account, Party } from '../books/ledger';
import { cardNumber, depositNumber, OWN_CARDS } from '../books/numbers';
import { persianDate } from '../views/persian';

/** The numbers of the example cards: one of every kind and state, all with `USUAL_SECRETS`. */
export const CARD_NUMBERS = {
  debit: '6815301111111112',
  bon: '6815302111111128',
  gift: '6815303111111134',
  credit: '6815305111111147',
  branded: '6815301211111152',
  loyalty: '6815306222222260',
  warm: '6815307222222276',
  embossing: '6815308222222282',
  inProduction: '6815309123456789',
  pettyCash: cardNumber(OWN_CARDS, 933_333_333),
  blocked: cardNumber(OWN_CARDS, 944_444_444),
  otherBank: '5892101111111114',
  unknownBank: '9999991111111112',
};

type Own = NonNullable<Card['own']>;

/** Gives the owner of these two deposits a card of every kind. */
export function seedCardKinds(books: Books, daily: Account, savings: Account): void {
  const { cards, clock, ledger } = books;
  const holder = daily.owner;
  // Cards expire two years after the clock's Persian year, so they don't go stale: 1404 gives
  // 1406, cut to '06'.
  const expireYear = String(Number(persianDate(clock.now())[0]) + 2).slice(-2);

  // `own` is spread last, so a status given there replaces 'ACTIVE'. Without `own`, as for the
  // cards of other banks, the card gets no account, status or secrets. Ids follow the length of
  // the list, so the order of the calls below decides them.
  const add = (name: keyof typeof CARD_NUMBERS, title: string, own?: Pick<Own, 'kind' | 'account'> & Partial<Own>) =>
    cards.push({
      id: cards.length + 1,
      holder,
      pan: CARD_NUMBERS[name],
      title,
      expireYear,
      expireMonth: '11',
      own: own && { status: 'ACTIVE', ...USUAL_SECRETS, ...own },
    });

  /** An account that was filled once, and has paid for three purchases on two days. */
  const purse = (serial: number, title: string, amount: number) => {
    // Each purse has its own serial, and so its own account number.
    const account = ledger.open({ owner: holder, accountNumber: depositNumber(serial), title, type: CARD_ACCOUNT });
    account.behindCard = true;
    const card: Party = { name: title, number: account.accountNumber, contactType: 'DEPOSIT', account };
    // An outsider has no `account`, so only the purse's side of these moves points to a deposit.
    const outsider = (name: string): Party => ({ name, number: '', contactType: 'CARD' });
    const buy = (shop: string, price: number, daysAgo: number, hour: number) =>
      ledger.move({ kind: 'PURCHASE', from: card, to: outsider(shop), amount: price }, clock.daysAgo(daysAgo, hour));
    // The opening comes first and is dated before the purchases, so there is money to spend. The
    // purchases take 2,500,000 together: the gift card goes from 10,000,000 to 7,500,000.
    ledger.move({ kind: 'OPENING', from: outsider('بانک دوراوی'), to: card, amount }, clock.daysAgo(20));
    buy('کتاب‌فروشی نشر', 1_250_000, 9, 17);
    // These two fall on the same day, at 11 and 18, which gives one day with more than one
    // purchase.
    buy('فروشگاه محله', 830_000, 2, 11);
    buy('کافه ارغوان', 420_000, 2, 18);
    return account;
  };

  // This card and the loyalty and 'inProduction' ones below all stand on `daily`.
  add('debit', 'کارت خرید خانه', { kind: 'CASH_CARD', account: daily });
  add('otherBank', 'کارت حقوق');
  add('bon', 'بن کارت', { kind: 'BON_CARD', account: purse(9000001, 'بن کارت', 15_000_000) });
  add('gift', 'هدیه تولد', { kind: 'GIFT_CARD', account: purse(9000002, 'کارت هدیه', 10_000_000) });
  add('credit', 'کارت اعتباری', { kind: 'CREDIT_CARD', account: purse(9000003, 'کارت اعتباری', 200_000_000) });
  add('branded', 'میروکارت', { kind: 'MIRVO_CARD', account: savings });
  add('loyalty', 'کارت سلوانداران', { kind: 'CASH_CARD', account: daily, inLoyaltyPlan: true });
  // From here on, the `savings` cards differ only in status, which replaces the default of `add`.
  add('warm', 'کارت قدیمی', { kind: 'CASH_CARD', account: savings, status: 'WARM' });
  add('embossing', 'کارت تازه', { kind: 'CASH_CARD', account: savings, status: 'EMBOSSING' });
  add('inProduction', 'کارت دوم خانه', { kind: 'CASH_CARD', account: daily, status: 'SENT_FOR_CARD_ISSUE' });
  add('unknownBank', 'کارت مؤسسه');
  add('pettyCash', 'تنخواه دفتر', { kind: 'TANKHAH_CARD', account: purse(9000004, 'کارت تنخواه', 30_000_000) });
  add('blocked', 'کارت گم‌شده', { kind: 'CASH_CARD', account: savings, status: 'BLOCK' });
}
