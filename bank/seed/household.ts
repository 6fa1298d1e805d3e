/*
 * Builds Sara's whole household: deposits, months of transactions, cards, favourites, contacts and
 * messages, along with her brother's account. The accounts come first, because the orders from
 * `monthOf`, the cards and the contacts all refer to them. Moves are posted from the oldest to the
 * newest, with times counted back from the books' clock. `seedCards` runs before `seedCardKinds`,
 * and both number cards by the length of the same list.
 */
import type { Books } from '../books';
import { BUSINESS, DAILY, LONG, SAVINGS } from '../books/accountTypes';
import { HOUR_MS } from '../books/clock';
import { nameOf, type Customer } from '../books/customers';
import { favouritesOf } from '../books/favourites';
import type { Account } from '../books/ledger';
import { cardNumber, depositNumber, OWN_CARDS } from '../books/numbers';
import { contactsOf } from '../books/contacts';
import { messagesOf } from '../books/messages';
import { signaturesOf } from '../books/signatures';
import { partyOf } from '../views/parties';
import { persianDate } from '../views/persian';
import { referralOf } from '../views/user';
import { seedCardKinds } from './cardkinds';
import { SARAS_SIGNATURE } from './depositaccountsOpening';
import { MAIN_CARD, monthOf, OUTSIDERS } from './month';

/**
 * A month here is a block of 30 days, not a calendar month.
 */
const MONTHS = 5;

/** Gives Sara accounts, cards and transactions of some months, and her brother an account. */
export function seedHousehold(books: Books, sara: Customer, brother: Customer): void {
  const { ledger, clock } = books;

  const open = (owner: Customer, serial: number, title: string, type: Account['type'], amount: number) => {
    const account = ledger.open({ owner, accountNumber: depositNumber(serial), title, type });
    const from = { name: nameOf(owner), number: '', contactType: 'CARD' } as const;
    // With five months this is 153 days ago, three days before the oldest block starts, so the
    // accounts hold money before the first order.
    ledger.move({ kind: 'OPENING', from, to: partyOf(account), amount }, clock.daysAgo(MONTHS * 30 + 3));
    return account;
  };
  const daily = open(sara, 1234567, 'خرج خانه', DAILY, 64_000_000);
  const house = open(sara, 1234601, 'پیش‌پرداخت خانه', LONG, 900_000_000);
  const savings = open(sara, 1234688, 'سفر شمال', SAVINGS, 35_000_000);
  open(sara, 1234702, 'کارگاه سفال', BUSINESS, 126_000_000);
  const brothers = open(brother, 2200145, 'حساب اصلی', DAILY, 210_000_000);

  // Counts down, so the oldest month is posted first.
  for (let month = MONTHS; month > 0; month--) {
    for (const { day, hour, order } of monthOf({ sara, daily, savings, house, brothers }, month)) {
      // The day counts forward within its block: day 10 of month 5 is 140 days ago, and day 29 of
      // month 1 is yesterday.
      ledger.move(order, clock.daysAgo(month * 30 - day, hour));
    }
  }

  signaturesOf(sara).push({ signSerial: 1, signatureBase64png: SARAS_SIGNATURE });

  // The last salary is a month old. Yesterday's bonus, which was spent at once, makes sure that the report of the last
  // month has some income.
  const [own, amount] = [partyOf(daily), 48_000_000];
  const shop = { name: 'فروشگاه لوازم خانگی', number: '', contactType: 'CARD' } as const;
  ledger.move(
    { kind: 'SALARY', from: OUTSIDERS.employer, to: own, amount, description: 'کارانه' },
    clock.daysAgo(1, 11),
  );
  // The same 48,000,000 that came in at 11 goes out at 17, so the pair leaves the balance of
  // `daily` unchanged.
  ledger.move({ kind: 'PURCHASE', from: own, to: shop, amount, description: shop.name }, clock.daysAgo(1, 17));

  seedCards(books, sara, { daily, savings, brothers });
  seedCardKinds(books, daily, savings);
  favouritesOf(sara).deposits.push(daily.id, house.id);
  // Card 1 is the main card, since `seedCards` issues it first. This holds only if the books had
  // no cards before.
  favouritesOf(sara).cards.push(1);

  // Sara was invited long ago, and can now invite others.
  Object.assign(referralOf(sara), { canRefer: false, referralCode: 'Sara5679' });

  const known = [OUTSIDERS.mother, OUTSIDERS.landlord, OUTSIDERS.friend, partyOf(brothers)];
  // Contact ids follow the order of `known`: the mother is 1 and the brother 4.
  contactsOf(sara).push(...known.map((party, index) => ({ id: index + 1, ...party })));

  const message = (uniqueId: string, daysAgo: number, title: string, description: string, isRead = false) => {
    const createdDate = clock.daysAgo(daysAgo);
    // A read message counts as read an hour after it came, and an unread one has null.
    messagesOf(sara).push({ uniqueId, title, description, createdDate, readAt: isRead ? createdDate + HOUR_MS : null });
  };
  message('m3', 1, 'سود سپرده واریز شد', 'سود این ماه به سپرده «پیش‌پرداخت خانه» واریز شد.');
  message('m2', 6, 'کارت تازه شما آماده است', 'کارت سفر را از بخش کارت‌ها ببینید.');
  message('m1', 40, 'به تاورو خوش آمدید', 'حساب‌ها و پرداخت‌های شما از این پس در یک جاست.', true);
}

function seedCards(
  { cards, clock }: Books,
  sara: Customer,
  accounts: Record<'daily' | 'savings' | 'brothers', Account>,
): void {
  // Three years from the clock's Persian year, in two digits: 1404 gives '07'.
  const inThreeYears = String(Number(persianDate(clock.now())[0]) + 3).slice(-2);
  const valid = { expireYear: inThreeYears, expireMonth: '07' };
  // The holder is the owner of the account, so the card on `brothers` belongs to the brother,
  // though all cards go into one list.
  const issue = (account: Account, serial: number, title: string, cvv2: string, pin: string, color?: string) =>
    cards.push({
      id: cards.length + 1,
      holder: account.owner,
      pan: cardNumber(OWN_CARDS, serial),
      title,
      color,
      ...valid,
      own: { account, kind: 'MAIN_CARD', status: 'ACTIVE', cvv2, pin },
    });
  issue(accounts.daily, MAIN_CARD, 'کارت اصلی', '123', '1234567');
  issue(accounts.savings, 101234699, 'کارت سفر', '456', '7654321', '#2e78bd');
  issue(accounts.brothers, 102200145, 'کارت رضا', '789', '1112223');
  const elsewhere = cardNumber('603799', 790_441_230);
  // Without `own` there is no account, CVV2 or PIN, so the holder has to be named here instead of
  // coming from an account.
  cards.push({ id: cards.length + 1, holder: sara, pan: elsewhere, title: 'کارت بانک ملی', ...valid });
}
