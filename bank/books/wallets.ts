import { Refusal } from '../http/refusal';
import type { Books } from '.';
import { nameOf, perCustomer, type Customer } from './customers';
import type { Account, Move, Order, Party } from './ledger';

export const WALLET_STATES = ['NORMAL', 'BAN', 'INACTIVE'] as const;

/** A merchant's card reader. */
export type Terminal = {
  terminalNo: string;
  shopName?: string;
  postalCode?: number;
  economicCode?: string;
  settlesTo: Account;
};

/** An amount that a merchant has requested with a QR code. It can be paid once and refunded once. */
export type Sale = { id: number; amount: number; payment?: Move; isRefunded?: boolean };

/** A wallet of digital rials. Its id is the number of its account. */
export type Wallet = {
  account: Account;
  state: (typeof WALLET_STATES)[number];
  /** Set for a business wallet. */
  terminal?: Terminal;
  sales: Sale[];
};

export const walletsOf = perCustomer<Wallet[]>(() => []);
export const terminalsOf = perCustomer<Terminal[]>(() => []);

export const idOf = ({ account }: Wallet) => account.accountNumber;

/** Closed wallets are still shown in the customer's list. Everywhere else they are left out. */
export const openWalletsOf = (customer: Customer) => walletsOf(customer).filter(({ state }) => state !== 'INACTIVE');

export const walletAt = (terminal: Terminal) =>
  openWalletsOf(terminal.settlesTo.owner).find((wallet) => wallet.terminal === terminal);

export function openWallet({ ledger }: Books, owner: Customer, serial: number, terminal?: Terminal): Wallet {
  const account = ledger.open({
    owner,
    accountNumber: `162${String(serial).padStart(11, '0')}`,
    title: 'کیف پول',
    type: { code: '162', name: 'ریال دیجیتال' },
  });
  account.isWallet = true;
  const wallet: Wallet = { account, state: 'NORMAL', terminal, sales: [] };
  walletsOf(owner).push(wallet);
  return wallet;
}

export function findWallet({ ledger }: Books, id: string): Wallet | undefined {
  const account = ledger.accounts.find(({ accountNumber }) => accountNumber === id);
  return account && walletsOf(account.owner).find((wallet) => wallet.account === account);
}

export const walletParty = ({ account, terminal }: Wallet): Party => ({
  number: account.accountNumber,
  name: terminal?.shopName ?? nameOf(account.owner),
  contactType: 'WALLET',
  account,
});

/** The contents of a sale's QR code. */
export const codeOfSale = (wallet: Wallet, sale: Sale) => `RIAL:${idOf(wallet)}:${sale.id}`;

export function saleBehind(books: Books, code: string): { shop: Wallet; sale: Sale } {
  const shop = findWallet(books, code.split(':')[1] ?? '');
  const sale = shop?.sales.find((asked) => codeOfSale(shop, asked) === code);
  if (!shop || !sale)
    throw new Refusal(400, 'UNKNOWN_QR', 'بارکد نامعتبر', 'این بارکد برای خرید با ریال دیجیتال نیست.');
  if (sale.payment) throw new Refusal(400, 'QR_PAID', 'بارکد پرداخت شده است', 'هر بارکد تنها یک بار پرداخت می‌شود.');
  return { shop, sale };
}

/** Checks that the wallets on both sides can send and receive the amount. */
export function checkWallets(books: Books, { from, to, amount }: Pick<Order, 'from' | 'to' | 'amount'>): void {
  const [payer, payee] = [from, to].map(({ number }) => findWallet(books, number));
  if (payer && payer === payee) {
    throw new Refusal(400, 'SAME_WALLET', 'مبدأ و مقصد یکی است', 'کیف پول مبدأ و مقصد نباید یکی باشد.');
  }
  if ([payer, payee].some((wallet) => wallet && wallet.state !== 'NORMAL')) {
    throw new Refusal(400, 'WALLET_NOT_ACTIVE', 'کیف پول فعال نیست', 'کیف پول مبدأ یا مقصد غیرفعال یا بسته است.');
  }
  if (payer && payer.account.balance < amount) {
    throw new Refusal(400, 'INSUFFICIENT_BALANCE', 'موجودی کافی نیست', 'موجودی کیف پول برای این مبلغ کافی نیست.');
  }
}

/** Moves money into, out of or between wallets, or refuses and changes nothing. */
export function moveRials(books: Books, order: Order): Move {
  checkWallets(books, order);
  return books.ledger.move(order);
}
