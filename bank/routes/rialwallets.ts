/*
 * Runs the digital rial wallets of customers: opening and closing them, moving money between them
 * and deposits, and selling through business wallets. A wallet is business when it has a terminal,
 * and this decides what it may do. The routes that move money build an order from wallets or
 * deposits they have looked up, and pass it to one function that books it in the customer's name.
 * A sale starts as a QR code, gets its payment when somebody pays, and can be refunded once.
 */
import type { Order } from '../books/ledger';
import {
  checkWallets,
  codeOfSale,
  findWallet,
  idOf,
  moveRials,
  openWallet,
  saleBehind,
  terminalsOf,
  WALLET_STATES,
  walletAt,
  walletParty,
  walletsOf,
  type Wallet,
} from '../books/wallets';
import { forCustomers, type SignedIn } from '../http/admission';
import { Refusal } from '../http/refusal';
import { partyOf } from '../views/parties';
import { money } from '../views/persian';
import { qrPicture } from '../views/qr';
import { receipt } from '../views/receipts';
import { billEntry, purchaseRecord, terminalRecord, walletRecord } from '../views/wallets';
import { ownDeposit } from './deposits';

const NOT_FOUND = new Refusal(404, 'WALLET_NOT_FOUND', 'کیف پول پیدا نشد', 'این کیف پول از آن شما نیست.');
const NO_RECEIVER = new Refusal(400, 'UNKNOWN_WALLET', 'مقصد نادرست', 'کیف پولی با این شناسه وجود ندارد.');
const NO_TERMINAL = new Refusal(400, 'UNKNOWN_TERMINAL', 'پایانه پیدا نشد', 'این دستگاه کارتخوان از آن شما نیست.');
const NOT_REFUNDABLE = new Refusal(400, 'NOT_REFUNDABLE', 'بازگشت ممکن نیست', 'این خرید در فهرست خریدهای موفق نیست.');
const refuse = (code: string, message: string) => new Refusal(400, code, 'درخواست انجام نشد', message);

const PAGE = 20;
/**
 * New serials are this number plus the bank's next id: id 12 gives 70,012.
 */
const FIRST_SERIAL = 70_000;

/**
 * Searches only the customer's own wallets, so somebody else's wallet looks the same as one that
 * doesn't exist.
 */
function ownWallet({ customer }: SignedIn, id: string): Wallet {
  const wallet = walletsOf(customer).find((own) => idOf(own) === id);
  if (!wallet) throw NOT_FOUND;
  return wallet;
}

/** Refuses business wallets, which can only receive sales and pay out their money. */
function personalWallet(request: SignedIn, id: string): Wallet {
  const wallet = ownWallet(request, id);
  if (wallet.terminal) throw refuse('BUSINESS_WALLET', 'این کار با کیف پول تجاری ممکن نیست.');
  return wallet;
}

/**
 * Builds the order for both the inquiry and the transfer, so what was checked is what will be
 * carried out. The payer must be the customer's personal wallet, while the receiver may belong to
 * anybody.
 */
function transferOf(request: SignedIn): Order {
  const { books, body } = request;
  const payer = personalWallet(request, body.text('fromWalletId'));
  const receiver = findWallet(books, body.text('receiverID'));
  if (!receiver) throw NO_RECEIVER;
  const limit = books.config.digitalRial.transferLimitAmount;
  return {
    kind: 'RIAL_TRANSFER',
    from: walletParty(payer),
    to: walletParty(receiver),
    amount: body.whole('amount'),
    limit,
  };
}

/**
 * The customer is added here, so no handler has to name who gave the order.
 */
const carryOut = ({ books, customer }: SignedIn, order: Order) => moveRials(books, { ...order, orderedBy: customer });

export const rialWallets = forCustomers({
  'GET /digital-rial': ({ customer }) => walletsOf(customer).map(walletRecord),

  'POST /digital-rial': ({ books, customer }) =>
    walletRecord(openWallet(books, customer, FIRST_SERIAL + books.nextId())),

  'PUT /digital-rial': (request) => {
    const wallet = ownWallet(request, request.body.text('walletID'));
    // Returns one of the known states instead of the text from the request, or undefined for any
    // other text.
    const state = WALLET_STATES.find((known) => known === request.body.text('state'));
    if (!state) throw refuse('UNKNOWN_STATE', 'این وضعیت برای کیف پول تعریف نشده است.');
    // A closed wallet can't be opened again: every change of its state is refused.
    if (wallet.state === 'INACTIVE') throw refuse('WALLET_CLOSED', 'این کیف پول بسته شده است.');
    // Money left in a closed wallet would be out of its owner's reach, so the balance must be zero
    // first.
    if (state === 'INACTIVE' && wallet.account.balance) {
      throw refuse('WALLET_NOT_EMPTY', 'پیش از بستن کیف پول، موجودی آن را برداشت کنید.');
    }
    wallet.state = state;
  },

  'GET /digital-rial/terminals': ({ customer }) => terminalsOf(customer).map(terminalRecord),

  'POST /digital-rial/business': ({ books, customer, body }) => {
    const terminal = terminalsOf(customer).find(({ terminalNo }) => terminalNo === body.text('posSerial'));
    if (!terminal) throw NO_TERMINAL;
    // A terminal has at most one business wallet.
    if (walletAt(terminal)) throw refuse('TERMINAL_HAS_WALLET', 'این دستگاه کارتخوان کیف پول تجاری دارد.');
    // The customer must name the deposit that the terminal already settles to. It can't be chosen
    // here.
    if (body.text('settlementAccount') !== terminal.settlesTo.accountNumber) {
      throw refuse('OTHER_SETTLEMENT_ACCOUNT', 'این سپرده، حساب تسویه‌ی این دستگاه کارتخوان نیست.');
    }
    return walletRecord(openWallet(books, customer, FIRST_SERIAL + books.nextId(), terminal));
  },

  'GET /digital-rial/bill': (request) => {
    // Copies the entries before reversing them, as the ledger's own array must keep its order.
    const entries = [...ownWallet(request, request.query.text('walletId')).account.entries].reverse();
    const start = request.query.whole('page', 0) * PAGE;
    // With 45 entries, page 0 has more, as 45 is above 20, and page 2 is the last, as 45 is below
    // 60. With exactly 40, page 1 is the last.
    return { content: entries.slice(start, start + PAGE).map(billEntry), hasMoreData: entries.length > start + PAGE };
  },

  'GET /digital-rial/:id': (request) => walletRecord(ownWallet(request, request.params.id)),

  'POST /digital-rial/purchase': (request) => {
    const { books, body } = request;
    const to = walletParty(personalWallet(request, body.text('walletID')));
    const from = partyOf(ownDeposit(request, body.text('accountNumber')));
    const limit = books.config.digitalRial.chargeLimitAmount;
    return receipt(carryOut(request, { kind: 'RIAL_PURCHASE', from, to, amount: body.whole('amount'), limit }));
  },

  'POST /digital-rial/sell': (request) => {
    const { books, body } = request;
    const wallet = ownWallet(request, body.text('walletID'));
    // A business wallet pays out only to its terminal's settlement deposit, whatever account the
    // request names. Only a personal wallet reads the account number, which must be the customer's
    // own deposit.
    const to = partyOf(wallet.terminal?.settlesTo ?? ownDeposit(request, body.text('accountNumber')));
    const limit = books.config.digitalRial[wallet.terminal ? 'businessDechargeLimitAmount' : 'dechargeLimitAmount'];
    const from = walletParty(wallet);
    return receipt(carryOut(request, { kind: 'RIAL_SELL', from, to, amount: body.whole('amount'), limit }));
  },

  'POST /digital-rial/dest/inquiry': (request) => {
    // Refuses what the checks refuse, but books nothing. An empty answer means that the order
    // passed.
    checkWallets(request.books, transferOf(request));
    return {};
  },

  'POST /digital-rial/transfer': (request) => receipt(carryOut(request, transferOf(request))),

  'GET /digital-rial/qr/buy': (request) => {
    const { books, query } = request;
    const shop = ownWallet(request, query.text('businessWalletId'));
    // Only a business wallet in its normal state may ask for money.
    if (!shop.terminal || shop.state !== 'NORMAL')
      throw refuse('NO_SHOP', 'برای ساخت بارکد خرید، کیف پول تجاری فعال لازم است.');
    const amount = query.whole('amount');
    const { min, max } = books.config.digitalRial.purchaseQRLimitAmount;
    // Both bounds are allowed amounts themselves.
    if (amount < min || amount > max) {
      throw refuse('AMOUNT_OUT_OF_RANGE', `مبلغ باید بین ${money(min)} و ${money(max)} ریال باشد.`);
    }
    const sale = { id: books.nextId(), amount };
    // The sale is kept before its code is drawn, because paying looks the sale up again from the
    // code.
    shop.sales.push(sale);
    return qrPicture(codeOfSale(shop, sale));
  },

  'POST /digital-rial/qr': ({ books, body }) => {
    const { shop, sale } = saleBehind(books, body.text('image'));
    // The empty object lets a shop without a terminal give undefined for both fields instead of
    // failing.
    const { terminalNo, shopName } = shop.terminal ?? {};
    return { amount: sale.amount, terminalNumber: terminalNo, shopName, destWalletId: idOf(shop) };
  },

  'POST /digital-rial/transfer/business': (request) => {
    const from = walletParty(personalWallet(request, request.body.text('fromWalletId')));
    const { shop, sale } = saleBehind(request.books, request.body.text('qrImage'));
    // The amount comes from the stored sale, so the payer can't change it. If the move is refused,
    // nothing is assigned and the sale stays unpaid.
    sale.payment = carryOut(request, { kind: 'RIAL_BUY', from, to: walletParty(shop), amount: sale.amount });
    return receipt(sale.payment);
  },

  'GET /digital-rial/business/purchase': ({ customer, query }) => {
    // An unknown terminal and one without a wallet both end in an empty list, which is refused
    // below.
    const shops = walletsOf(customer).filter(({ terminal }) => terminal?.terminalNo === query.text('posSerial'));
    if (!shops.length) throw NO_TERMINAL;
    const start = query.whole('page', 0) * PAGE;
    // Leaves out sales that were never paid or have been refunded, by giving an empty list for
    // them. The newest payment comes first.
    const purchases = shops
      .flatMap(({ sales }) => sales)
      .flatMap(({ id, payment, isRefunded }) => (payment && !isRefunded ? [purchaseRecord(id, payment)] : []))
      .sort((one, other) => other.createTime - one.createTime);
    return { successPurchases: purchases.slice(start, start + PAGE) };
  },

  'POST /digital-rial/business/reverse': (request) => {
    const { body } = request;
    // Compares the raw id without converting it, so the text "5" doesn't find sale 5.
    const sale = ownWallet(request, body.text('destWalletNo')).sales.find(({ id }) => id === body.all.id);
    if (!sale?.payment || sale.isRefunded) throw NOT_REFUNDABLE;
    // The parties are those of the recorded payment. They change places in the refund, so the
    // money returns to the wallet it came from.
    const { from: buyer, to: shop, amount } = sale.payment;
    // The request must repeat the full amount and the buyer's wallet, so a partial refund is
    // refused.
    if (body.whole('amount') !== amount || body.text('sourceWalletNo') !== buyer.number) throw NOT_REFUNDABLE;
    const refund = carryOut(request, { kind: 'RIAL_REVERSE', from: shop, to: buyer, amount });
    // Set only after the money has moved, so a refund that fails can be tried again.
    sale.isRefunded = true;
    return receipt(refund);
  },
});
