import type { Books } from '../books';
import { pendingCardsOf } from '../books/cardorders';
import { contactsOf } from '../books/contacts';
import { perCustomer, type Customer } from '../books/customers';
import { favouritesOf, split } from '../books/favourites';
import type { Account } from '../books/ledger';
import { hasDeposit } from '../books/permissions';
import { isMerchant, MERCHANTS_HOME, partnersOf } from '../seed/homewidgets';
import { latestLoanRequest } from '../seed/loanrequestsFiled';
import { ICONS } from '../views/icons';
import { monthName, persianDate } from '../views/persian';
import { historyRow, statementRow } from '../views/receipts';
import { walletSummaries } from '../views/wallets';
import { cardRow, cardsOf } from './cards';
import { grouped } from './contacts';
import { depositRow } from './deposits';
import { terminalsOf, tokensIn } from './homewidgetsPartners';
import { ordersOf } from './transactions';

export type Household = { books: Books; customer: Customer };

/** Ids of the things that a widget shows, or the keys of Kuknos wallets. */
export type Choice = (number | string)[];

/** A kind of tile that customers can put on their home screen. */
export type Widget = {
  title: string;
  icon: string;
  size: 'L' | 'S';
  /** How many items it shows. */
  length?: number;
  /** The items from which the customer can choose. Without it, the widget's contents are fixed. */
  choices?: (household: Household) => { id: number }[];
  /** Settings that the app reads from the list of widgets instead of the widget's data. */
  defaultConfig?: Record<string, unknown>;
  details?: Record<string, unknown>;
  data: (household: Household, chosen: Choice) => unknown;
};

const depositsOf = ({ books, customer }: Household) => books.ledger.accountsOf(customer);
const depositRows = (household: Household) => depositsOf(household).map(depositRow);
/** Without the cards that are still being made, which Home shows in another way. */
const cardRows = (household: Household) =>
  cardsOf(household)
    .filter((card) => !pendingCardsOf(household.customer).includes(card))
    .map(cardRow);
const pick = <Item extends { id: number }>(items: Item[], chosen: Choice) =>
  chosen.flatMap((id) => items.filter((item) => item.id === id));

/** The favourites first, in the customer's order: their page promises this for Home. */
function inOrder<Item extends { id: number }>(items: Item[], favourites: number[]): Item[] {
  const { favoriteItems, otherItems } = split(items, favourites);
  return [...favoriteItems, ...otherItems];
}

function monthOf(account: Account | undefined, now: number) {
  const isNow = (time: number) => persianDate(time).slice(0, 2).join() === persianDate(now).slice(0, 2).join();
  const changes = (account?.entries ?? []).filter(({ move }) => isNow(move.at)).map(({ change }) => change);
  const sum = (numbers: number[]) => numbers.reduce((total, number) => total + Math.abs(number), 0);
  return {
    accountNumber: account?.accountNumber ?? null,
    creditAmount: sum(changes.filter((change) => change > 0)),
    debitAmount: sum(changes.filter((change) => change < 0)),
    month: { label: monthName(now) },
  };
}

/** The people to whom the customer sends money most often. */
function favouritePeople({ books, customer }: Household) {
  const times = (name: string) => ordersOf({ books, customer }).filter(({ to }) => to.name === name).length;
  return grouped(contactsOf(customer))
    .sort((a, b) => times(b.owner) - times(a.owner))
    .slice(0, 4);
}

/** All widgets by their type, in the order of the catalogue. */
export const WIDGETS: Record<string, Widget> = {
  card: {
    title: 'کارت‌ها',
    icon: ICONS.card,
    size: 'L',
    length: 4,
    choices: (household) => inOrder(cardRows(household), favouritesOf(household.customer).cards),
    defaultConfig: { emptyMessage: 'کارتی ندارید. کارت خود را اضافه کنید.' },
    data: (household, chosen) => ({
      cardList: pick(cardRows(household), chosen),
      pendingCards: pendingCardsOf(household.customer).map(({ own }) => ({ status: own?.status })),
    }),
  },
  deposit: {
    title: 'سپرده‌ها',
    icon: ICONS.safe,
    size: 'L',
    length: 3,
    choices: (household) => inOrder(depositRows(household), favouritesOf(household.customer).deposits),
    defaultConfig: { actions: [{ screen: 'deposits' }, { screen: 'depositDetail' }] },
    data: (household, chosen) => ({ accountList: pick(depositRows(household), chosen) }),
  },
  shortcut: {
    title: 'دسترسی سریع',
    icon: ICONS.star,
    size: 'L',
    defaultConfig: {
      availableChoices: [
        { label: 'کارت به کارت', type: 'cardToCard', logo: ICONS.card },
        { label: 'شارژ', type: 'topUp', logo: ICONS.phone },
        { label: 'قبض', type: 'bill', logo: ICONS.bill },
        { label: 'چک', type: 'cheque', logo: ICONS.form },
      ],
    },
    data: () => ({}),
  },
  top_account: { title: 'مقصدهای پرتکرار', icon: ICONS.people, size: 'L', length: 4, data: favouritePeople },
  report: {
    title: 'گزارش ماهانه',
    icon: ICONS.chart,
    size: 'S',
    length: 1,
    choices: depositRows,
    data: (household, chosen) => monthOf(pick(depositsOf(household), chosen)[0], household.books.clock.now()),
  },
  digital_present: {
    title: 'هدیه دیجیتال',
    icon: ICONS.gift,
    size: 'S',
    data: () => ({ giftMessage: 'یک نفر را خوشحال کنید' }),
  },
  app_transactions: {
    title: 'تراکنش‌های تاورو',
    icon: ICONS.list,
    size: 'L',
    length: 5,
    defaultConfig: { emptyMessage: 'هنوز با تاورو پرداختی نداشته‌اید.' },
    data: (household) => ({ transactions: ordersOf(household).slice(0, 5).map(historyRow) }),
  },
  transaction: {
    title: 'گردش سپرده',
    icon: ICONS.list,
    size: 'L',
    length: 1,
    choices: depositRows,
    defaultConfig: { emptyMessage: 'گردشی برای نمایش وجود ندارد.' },
    data: (household, chosen) => {
      const account = pick(depositsOf(household), chosen)[0];
      return {
        accountNumber: account?.accountNumber ?? null,
        transactions: (account?.entries ?? []).slice(-5).reverse().map(statementRow),
      };
    },
  },
  static: {
    title: 'باشگاه تاورو',
    icon: ICONS.star,
    size: 'S',
    details: { backgroundImage: '/club.png', staticConfig: { internal_page: 'TabScreens/Others' } },
    data: () => ({}),
  },
  club: { title: 'امتیازها', icon: ICONS.star, size: 'S', data: ({ customer }) => partnersOf(customer).points },
  goal: { title: 'هدف‌ها', icon: ICONS.star, size: 'L', data: ({ customer }) => partnersOf(customer).goals },
  digital_rial: {
    title: 'کیف پول ریال دیجیتال',
    icon: ICONS.coin,
    size: 'S',
    data: ({ customer }) => walletSummaries(customer),
  },
  mirvo_card: {
    title: 'میروکارت',
    icon: ICONS.card,
    size: 'S',
    data: ({ customer }) => partnersOf(customer).brandedCards,
  },
  kuknos_wallet: {
    title: 'کیف پول ققنوس',
    icon: ICONS.coin,
    size: 'S',
    data: (_, keys) => [{ tokens: tokensIn(keys) }],
  },
  ms_terminal: { title: 'پایانه‌های فروش', icon: ICONS.form, size: 'L', data: terminalsOf },
  pos_club: {
    title: 'امتیاز پذیرندگان',
    icon: ICONS.star,
    size: 'S',
    data: ({ customer }) => ({ userPointList: partnersOf(customer).merchantPoints }),
  },
  loan: {
    title: 'تسهیلات',
    icon: ICONS.coin,
    size: 'L',
    data: ({ books, customer }) => latestLoanRequest(customer, books.clock.now()),
  },
};

export type Placed = { id: number; type: string; userConfig: { size?: string; choice?: Choice } };

const AT_FIRST = [
  'deposit',
  'card',
  'digital_present',
  'report',
  'transaction',
  'shortcut',
  'top_account',
  'app_transactions',
];

/** The widgets on the customer's home screen, in his order. */
export const homeOf = perCustomer((customer) => ({
  widgets: (isMerchant(customer) ? MERCHANTS_HOME : AT_FIRST).map((type, index): Placed => ({
    id: index + 1,
    type,
    userConfig: {},
  })),
}));

/** Without a deposit the others would stay empty, or lead to a form that ends in a refusal. */
const OPEN_TO_ALL = ['card', 'top_account', 'app_transactions'];

/** Who has no deposit yet finds the other widgets on Home once he has one. */
export const isOffered = ({ books, customer }: Household, type: string) =>
  hasDeposit(books, customer) || OPEN_TO_ALL.includes(type);
