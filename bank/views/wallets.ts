/*
 * Shapes digital-rial wallets, shop terminals and their moves for the app. `walletSummary` is the
 * common core, used for the list of a customer's open wallets and, with a QR code of the wallet's
 * id, for a single one.
 */
import type { Customer } from '../books/customers';
import { KINDS, type Entry, type Move, type Party } from '../books/ledger';
import { idOf, openWalletsOf, walletAt, type Terminal, type Wallet } from '../books/wallets';
import { qrPicture } from './qr';

/**
 * A terminal is what makes a wallet a business one; without it the last three fields are
 * undefined.
 */
const walletSummary = (wallet: Wallet) => ({
  walletID: idOf(wallet),
  walletType: wallet.terminal ? 'BUSINESS' : 'CUSTOMER',
  state: wallet.state,
  balance: wallet.account.balance,
  accountNumber: wallet.terminal?.settlesTo.accountNumber,
  terminalNumber: wallet.terminal?.terminalNo,
  shopName: wallet.terminal?.shopName,
});

/** The digital-rial wallets on Home and in the user record. */
export const walletSummaries = (customer: Customer) => openWalletsOf(customer).map(walletSummary);

export const walletRecord = (wallet: Wallet) => ({ ...walletSummary(wallet), qrImageDto: qrPicture(idOf(wallet)) });

export function terminalRecord(terminal: Terminal) {
  // `settlesTo` is taken out so that the whole account isn't spread into the answer; only the
  // names and the number are copied from it.
  const { settlesTo, ...known } = terminal;
  return {
    ...known,
    name: settlesTo.owner.firstName,
    lastName: settlesTo.owner.lastName,
    accountNo: settlesTo.accountNumber,
    digitalRialState: walletAt(terminal)?.state ?? null,
  };
}

/**
 * Other kinds of party give undefined, so a deposit number never appears as a wallet number.
 */
const walletEnd = ({ contactType, number }: Party) => (contactType === 'WALLET' ? { walletNo: number } : undefined);

/**
 * The amount has no sign, so the direction carries it: a change of -500 is a `WITHDRAW`.
 */
export function billEntry({ move, change }: Entry) {
  const direction = change < 0 ? 'WITHDRAW' : 'DEPOSIT';
  return {
    amount: move.amount,
    billType: direction,
    type: direction,
    transactionDate: move.at,
    transactionDesc: KINDS[move.kind],
    transactionName: move.kind,
    trxReference: move.reference,
    hasDetail: true,
    sourceWallet: walletEnd(move.from),
    destWallet: walletEnd(move.to),
  };
}

/**
 * The phone number is the payer's, and undefined if that party has no account here.
 */
export const purchaseRecord = (id: number, { from, to, amount, at }: Move) => ({
  id,
  sourceWalletNo: from.number,
  destWalletNo: to.number,
  amount,
  createTime: at,
  mobile: from.account?.owner.phoneNumber,
});
