import { Refusal } from '../http/refusal';
import { money } from '../views/persian';
import type { Clock } from './clock';
import type { Customer } from './customers';

/** What a move of money was for, as the app's histories and receipts call it. */
export const KINDS = {
  NORMAL: 'انتقال داخلی',
  CARD: 'کارت به کارت',
  PAYA: 'انتقال پایا',
  SATNA: 'انتقال ساتنا',
  POL: 'انتقال پل',
  CHARGE: 'خرید شارژ',
  PACKAGE: 'خرید بسته اینترنت',
  BILL: 'پرداخت قبض',
  SALARY: 'واریز حقوق',
  PURCHASE: 'خرید',
  CASH: 'برداشت نقدی',
  INTEREST: 'واریز سود سپرده',
  OPENING: 'افتتاح سپرده',
  FEE: 'کارمزد',
  SELVANE_LOAN: 'پرداخت تسهیلات',
  FUND_ISSUE: 'صدور واحد صندوق',
  FUND_PAYOUT: 'واریز از صندوق',
  PRESENT_SEND: 'ارسال هدیه',
  PRESENT_RECEIVE: 'دریافت هدیه',
  PRESENT_SEND_ROLLBACK: 'بازگشت هدیه',
  DRIVING_OFFENSE: 'استعلام رانندگی',
  RIAL_PURCHASE: 'واریز ریال دیجیتال',
  RIAL_SELL: 'برداشت ریال دیجیتال',
  RIAL_TRANSFER: 'انتقال ریال دیجیتال',
  RIAL_BUY: 'خرید با ریال دیجیتال',
  RIAL_REVERSE: 'بازگشت مبلغ خرید',
};

export type Kind = keyof typeof KINDS;

export type Account = {
  id: number;
  accountNumber: string;
  owner: Customer;
  title: string;
  type: { code: string; name: string };
  balance: number;
  /** Parts of the balance that can't be spent. */
  blocked: { amount: number; description: string; timestamp: number }[];
  entries: Entry[];
  /** Unused for too long: no money can be paid in or withdrawn until the owner reactivates it. */
  isDormant?: boolean;
  isClosed?: boolean;
  /** What its owner must provide before he can withdraw money. */
  withdrawalNeeds?: 'SIGNATURE' | 'OWN_NUMBER';
  /** Holds the money of a prepaid or credit card. It isn't one of its owner's deposits. */
  behindCard?: boolean;
  /** Holds digital rials. It isn't a deposit either. */
  isWallet?: boolean;
};

/** One end of a move, as a receipt shows it. */
export type Party = {
  /** Card, deposit or IBAN without its "IR"; a mobile number or bill for payments. */
  number: string;
  name: string;
  contactType: 'CARD' | 'DEPOSIT' | 'IBAN' | 'PHONE_CHARGE' | 'PHONE_PACKAGE' | 'BILL' | 'SELVANE_LOAN' | 'WALLET';
  /** The account, if it is at this bank. */
  account?: Account;
};

export type Order = {
  kind: Kind;
  amount: number;
  from: Party;
  to: Party;
  /** The customer who gave the order in the app. */
  orderedBy?: Customer;
  userDescription?: string;
  /** The bank's own words for the statement. */
  description?: string;
  payId?: string;
  /** Further details for this kind of move: `operatorCode`, `billId` … */
  extraInformation?: Record<string, string>;
  limit?: { min: number; max: number };
};

/** Money that has moved. */
export type Move = Order & { reference: string; at: number };

/** What a move did to one account. */
export type Entry = { move: Move; account: Account; change: number; balance: number };

export const available = (account: Account) =>
  account.balance - account.blocked.reduce((sum, block) => sum + block.amount, 0);

/**
 * The only place where money moves. All money that isn't in an account of this bank counts as outside. The total is
 * always zero: `outside` is negative by the sum of all accounts.
 */
export class Ledger {
  readonly accounts: Account[] = [];
  readonly moves: Move[] = [];
  outside = 0;

  constructor(private readonly clock: Clock) {}

  open(account: Pick<Account, 'accountNumber' | 'owner' | 'title' | 'type'>): Account {
    const opened: Account = { id: this.accounts.length + 1, balance: 0, blocked: [], entries: [], ...account };
    this.accounts.push(opened);
    return opened;
  }

  accountsOf(customer: Customer): Account[] {
    return this.accounts.filter(
      (account) => account.owner === customer && !account.behindCard && !account.isWallet && !account.isClosed,
    );
  }

  /** Changes the balances and notes the move in both accounts, or refuses and changes nothing. */
  move(order: Order, at = this.clock.now()): Move {
    check(order);
    const move: Move = { ...order, at, reference: String(502_400_000_001 + this.moves.length) };
    this.moves.push(move);
    this.book(move, order.from.account, -order.amount);
    this.book(move, order.to.account, order.amount);
    return move;
  }

  private book(move: Move, account: Account | undefined, change: number): void {
    if (!account) {
      this.outside += change;
      return;
    }
    account.balance += change;
    account.entries.push({ move, account, change, balance: account.balance });
  }
}

function check({ amount, from, to, limit }: Order): void {
  if (!Number.isSafeInteger(amount) || amount <= 0) {
    throw new Refusal(400, 'INVALID_AMOUNT', 'مبلغ نادرست', 'مبلغ باید یک عدد درست و بیشتر از صفر باشد.');
  }
  if (limit && (amount < limit.min || amount > limit.max)) {
    const range = `مبلغ باید بین ${money(limit.min)} و ${money(limit.max)} ریال باشد.`;
    throw new Refusal(400, 'AMOUNT_OUT_OF_RANGE', 'مبلغ خارج از محدوده', range);
  }
  if (from.account && from.account === to.account) {
    throw new Refusal(400, 'SAME_ACCOUNT', 'مبدأ و مقصد یکی است', 'سپرده مبدأ و مقصد نباید یکی باشد.');
  }
  if ([from, to].some(({ account }) => account?.isDormant || account?.isClosed)) {
    throw new Refusal(400, 'ACCOUNT_NOT_ACTIVE', 'سپرده فعال نیست', 'سپرده مبدأ یا مقصد راکد یا بسته است.');
  }
  if (from.account?.withdrawalNeeds) {
    throw new Refusal(400, 'NO_WITHDRAWAL_RIGHT', 'حق برداشت ندارید', 'شما حق برداشت از این سپرده را ندارید.');
  }
  if (from.account && available(from.account) < amount) {
    throw new Refusal(
      400,
      'INSUFFICIENT_BALANCE',
      'موجودی کافی نیست',
      'موجودی قابل برداشت این سپرده برای این مبلغ کافی نیست.',
    );
  }
}
