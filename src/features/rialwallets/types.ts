import type { Id } from '@/core/types/common';
import type { ServerDate } from '@/core/util/dates';

/** A PNG in Base64. */
export interface QrPicture {
  data?: string | null;
}

export interface Wallet {
  /** Fourteen digits. The customer also sees it as the wallet's address. */
  walletID: string;
  balance?: number | null;
  /** A key of WALLET_STATE. */
  state?: string | null;
  /** A key of WALLET_TYPE. */
  walletType?: string | null;
  /** The deposit that receives the withdrawals from a business wallet. */
  accountNumber?: string | null;
  qrImageDto?: QrPicture | null;
  terminalNumber?: string | null;
  shopName?: string | null;
}

/** The details that the bank reads from a merchant's QR code. */
export interface MerchantQr {
  amount?: number | null;
  terminalNumber?: string | null;
  shopName?: string | null;
  destWalletId?: string | null;
}

export interface BillEntry {
  amount: number;
  /** "WITHDRAW" or "DEPOSIT". The bank sends it under one of these two names. */
  billType?: string;
  type?: string;
  transactionDate: string | number;
  transactionDesc?: string;
  transactionName?: string;
  trxReference?: string;
  hasDetail?: boolean;
  sourceWallet?: { walletNo?: string | null } | null;
  destWallet?: { walletNo?: string | null } | null;
}

/** The bank expects this value back with the same type: a number as a number, a string as a string. */
type TerminalValue = string | number | null;

export interface TerminalRecord {
  terminalNo?: TerminalValue;
  shopName?: string | null;
  name?: string | null;
  lastName?: string | null;
  postalCode?: TerminalValue;
  accountNo?: TerminalValue;
  economicCode?: TerminalValue;
  /** Set once the terminal has a wallet. */
  digitalRialState?: unknown;
}

export type CreatedWallet = Pick<Wallet, 'walletID'>;

export type BusinessWallet = Partial<
  Record<'merchantName' | 'posSerial' | 'postalCode' | 'settlementAccount' | 'taxCode', TerminalValue>
>;

export interface PurchaseRecord {
  id: Id;
  /** The buyer's wallet. */
  sourceWalletNo?: string | null;
  destWalletNo?: string | null;
  amount?: number | null;
  createTime?: ServerDate;
  mobile?: string | null;
}
