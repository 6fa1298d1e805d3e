/*
 * Fills the books with wallets, terminals and past payments for two customers. A wallet is opened
 * before its payments, because they run between the parties made from the wallets, and each
 * movement gets a time counted back from the bank's clock. The two stories meet in the last sale,
 * which Sara's wallet pays to the merchant's shop.
 */
import type { Books } from '../books';
import { BUSINESS } from '../books/accountTypes';
import { nameOf, type Customer } from '../books/customers';
import type { Party } from '../books/ledger';
import { depositNumber } from '../books/numbers';
import { openWallet, terminalsOf, walletParty, type Terminal } from '../books/wallets';
import { partyOf } from '../views/parties';

/** Wallets at other banks. */
const FRIEND: Party = { number: '16270000088112', name: 'مینا شریفی', contactType: 'WALLET' };
const BAKERY: Party = { number: '16270000090457', name: 'نانوایی گندم', contactType: 'WALLET' };

/**
 * Sara has a wallet with two pages of transactions, and a card terminal without a wallet. The merchant has a business
 * wallet with sales that can be refunded, an empty personal wallet, a deactivated one, and a third card terminal.
 * Sara's deposits aren't affected.
 */
export function seedWallets(books: Books, sara: Customer, merchant: Customer): void {
  const { ledger, clock } = books;

  const saras = walletParty(openWallet(books, sara, 12_345));
  ledger.move({ kind: 'RIAL_TRANSFER', from: FRIEND, to: saras, amount: 7_000_000 }, clock.daysAgo(28));
  // Runs from 26 down to 5 days ago, oldest first: 22 purchases of 150,000, or 3,300,000 of the
  // 7,000,000 just received. The 3,700,000 left covers the 1,200,000 that Sara pays the shop
  // below.
  for (let daysAgo = 26; daysAgo > 4; daysAgo--) {
    ledger.move({ kind: 'RIAL_BUY', from: saras, to: BAKERY, amount: 150_000 }, clock.daysAgo(daysAgo, 8));
  }
  // Without an account of type 015 Sara gets no terminal, and the rest goes on.
  const workshop = ledger.accountsOf(sara).find(({ type }) => type.code === '015');
  if (workshop) {
    const papers = { postalCode: 1_968_734_511, economicCode: '411356789012' };
    terminalsOf(sara).push({ terminalNo: '10204411', shopName: 'سفال سارا', settlesTo: workshop, ...papers });
  }

  const settlesTo = ledger.open({
    owner: merchant,
    accountNumber: depositNumber(3_300_410),
    title: 'حساب فروشگاه',
    type: BUSINESS,
  });
  const cash = { name: nameOf(merchant), number: '', contactType: 'CARD' } as const;
  ledger.move({ kind: 'OPENING', from: cash, to: partyOf(settlesTo), amount: 320_000_000 }, clock.daysAgo(90));

  const papers = { settlesTo, postalCode: 1_415_893_741, economicCode: '411198765432' };
  // Named because it goes into the merchant's list and also to openWallet, like the stall; the
  // third terminal gets no wallet and stays inline.
  const counter: Terminal = { terminalNo: '10203040', shopName: 'کارگاه سفال', ...papers };
  const stall: Terminal = { terminalNo: '10203057', ...papers };
  terminalsOf(merchant).push(counter, stall, { terminalNo: '10203064', settlesTo });

  const shop = openWallet(books, merchant, 54_321, counter);
  openWallet(books, merchant, 54_338);
  openWallet(books, merchant, 54_345, stall).state = 'BAN';
  // Records a payment twice: in the ledger, and as a sale of the shop that keeps the ledger's
  // result. The id is the list's length plus one, so in an empty list the two sales get 1 and 2.
  const sell = (from: Party, amount: number, time: number) => {
    const payment = ledger.move({ kind: 'RIAL_BUY', from, to: walletParty(shop), amount }, time);
    shop.sales.push({ id: shop.sales.length + 1, amount, payment });
  };
  sell(FRIEND, 47_500_000, clock.daysAgo(6, 12));
  sell(saras, 1_200_000, clock.daysAgo(2, 14));
}
