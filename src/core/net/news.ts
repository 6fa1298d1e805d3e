import { session } from '../session';
import { subscribers } from '../subscribers';
import { changes } from './changes';

interface Account {
  accountNumber?: string;
  pan?: string;
  currentBalance?: unknown;
}

/** The balance that the bank has named last for each deposit and card. */
const balances = new Map<string, number>();
const told = subscribers();
let moment = 0;
/** When the newest news was asked for. */
let newsAt = 0;

/** Keeps the balances in an answer. Returns whether one of them has changed. */
const keepBalances = (value: unknown): boolean => {
  if (typeof value !== 'object' || value === null) return false;
  const { accountNumber, pan, currentBalance } = value as Account;
  // A card's balance may differ from that of its deposit, by a blocked amount for example.
  const number = pan || accountNumber;
  if (!number || typeof currentBalance !== 'number') return Object.values(value).map(keepBalances).includes(true);
  const before = balances.get(number);
  balances.set(number, currentBalance);
  return before !== undefined && before !== currentBalance;
};

/**
 * Others pay in and take out too, so a deposit could have another balance on each page. An answer that names another one
 * than the bank has named last is news, and what was asked for before the newest news loads again when the customer sees
 * it (`useOverview`).
 */
export const news = {
  /** The present moment. Whatever is asked for at once, such as all of Home at a pull, gets the same. */
  now: () => {
    void Promise.resolve().then(() => {
      moment += 1;
    });
    return moment;
  },
  isSince: (asked: number) => asked < newsAt,
  /** Outdates all that has been asked for so far. */
  note: () => {
    newsAt = news.now();
  },
  /** For every answer. */
  read: (answer: unknown, asked: number) => {
    if (!news.isSince(asked) && keepBalances(answer)) newsAt = asked;
  },
  /** Lets the page in front load again now, if it is outdated. */
  tell: told.notify,
  subscribe: told.subscribe,
};

const startAnew = () => {
  balances.clear();
  news.note();
};
session.onCustomerForgotten(startAnew);
// What the customer has changed is no news: pages withhold what they read before (`useCurrent`).
changes.subscribe(startAnew);
