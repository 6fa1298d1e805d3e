/*
 * Defines the gift designs by category, and plays through a short history of gifts between two
 * customers. The history goes through `sendGift`, `openGift` and `returnExpiredGifts` instead of
 * writing records by hand, so each step needs the state left by the one before. The dates passed
 * along put the steps in the past.
 */
import type { Books } from '../books';
import { DAILY } from '../books/accountTypes';
import { nameOf, type Customer } from '../books/customers';
import { openGift, returnExpiredGifts, sendGift } from '../books/gifts';
import type { Account } from '../books/ledger';
import { depositNumber } from '../books/numbers';
import { ICONS } from '../views/icons';
import { partyOf } from '../views/parties';

/** A gift design. Its files are in `gifts/`, made by `tools/animations/gift-designs.mjs`. */
const design = (id: number, name: string, animationType: 'json' | 'gif' = 'json') => ({
  id,
  image: `/gifts/${name}.png`,
  animation: `/gifts/${name}.${animationType}`,
  animationType,
});

/**
 * Design ids must be unique across all categories, because a gift names its design by id alone.
 */
export const GIFT_CATEGORIES = [
  {
    name: 'birthday',
    title: 'تولد',
    icon: ICONS.gift,
    enabled: true,
    templates: [design(1, 'cake'), design(2, 'balloons', 'gif'), design(3, 'box')],
    texts: ['تولدت مبارک!', 'صد سال به این سال‌ها', 'امیدوارم سال تازه زندگی‌ات پر از خنده، سلامتی و خبرهای خوب باشد.'],
  },
  {
    name: 'thanks',
    title: 'قدردانی',
    icon: ICONS.people,
    enabled: true,
    templates: [design(4, 'heart')],
    texts: ['ممنون که هستی', 'دوستت دارم', 'خسته نباشی!'],
  },
  {
    name: 'congratulations',
    title: 'تبریک',
    icon: ICONS.coin,
    enabled: true,
    templates: [design(5, 'coins')],
    texts: ['مبارکت باشد!', 'به تو افتخار می‌کنم', 'قدم نورسیده مبارک'],
  },
  { name: 'nowruz', title: 'نوروز', icon: ICONS.star, enabled: false, templates: [], texts: ['نوروزت پیروز'] },
];

/**
 * The categories flatten into one list of five designs. The disabled one has no templates and adds
 * nothing.
 */
export const GIFT_DESIGNS = GIFT_CATEGORIES.flatMap(({ templates }) => templates);

/**
 * Two friends who send each other gifts. Of Shirin's gifts, one was opened, one was returned and one can still be
 * opened.
 */
export function seedGifts(books: Books, shirin: Customer, babak: Customer): void {
  const { clock } = books;
  const open = (owner: Customer, serial: number) => {
    const account = books.ledger.open({
      owner,
      accountNumber: depositNumber(serial),
      title: 'حساب روزانه',
      type: DAILY,
    });
    const from = { name: nameOf(owner), number: '', contactType: 'CARD' } as const;
    // Both accounts are filled 30 days ago, before the first gift of 25 days ago, so there is
    // money to send.
    books.ledger.move({ kind: 'OPENING', from, to: partyOf(account), amount: 40_000_000 }, clock.daysAgo(30));
    return account;
  };
  // Returns what `sendGift` gives back, so that a gift can be passed straight on to `openGift`.
  const give = (from: Account, to: Customer, amount: number, designId: number, text: string, days: number) =>
    sendGift(books, { from, phoneNumber: to.phoneNumber, amount, designId, text }, clock.daysAgo(days, 18));

  const hers = open(shirin, 3_500_610);
  const his = open(babak, 3_500_620);
  // The inner call runs first: the gift is sent 25 days ago and opened a day later into the
  // receiver's account.
  openGift(books, give(his, shirin, 5_000_000, 2, 'تولدت مبارک!', 25), hers, clock.daysAgo(24));
  openGift(books, give(hers, babak, 2_000_000, 4, 'ممنون که هستی', 20), his, clock.daysAgo(19));
  // Nobody opens this one, which leaves it for the next line to return.
  give(hers, babak, 1_000_000, 5, 'مبارکت باشد!', 15);
  returnExpiredGifts(books, shirin);
  // Sent after expired gifts were returned, and only a day old, so it still waits to be opened.
  give(hers, babak, 3_000_000, 3, 'صد سال به این سال‌ها', 1);
}
