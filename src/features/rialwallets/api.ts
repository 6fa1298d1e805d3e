import type { Query } from '@/core/net/address';
import { changing } from '@/core/net/changes';
import {
  DIGITAL_RIAL_BILL,
  DIGITAL_RIAL_BUSINESS,
  DIGITAL_RIAL_BUSINESS_PURCHASE,
  DIGITAL_RIAL_BUSINESS_REFUND,
  DIGITAL_RIAL_DECODE_QR_CODE,
  DIGITAL_RIAL_INQUERY,
  DIGITAL_RIAL_QR_BUY,
  DIGITAL_RIAL_TERMINALS,
  DIGITAL_RIAL_TRANSACTIONS,
  DIGITAL_RIAL_TRANSFER__BUSINESS,
  DIGITAL_RIAL_WALLET,
  pathTo,
  PURCHASE_DIGITAL_RIAL,
  SELL_DIGITAL_RIAL,
  TRANSFER_DIGITAL_RIAL,
} from '@/core/net/endpoints';
import { HttpService } from '@/core/net/HttpService';
import { moneyOrder, receiptOrder } from '@/core/net/moneyOrder';
import type {
  BillEntry,
  BusinessWallet,
  CreatedWallet,
  MerchantQr,
  PurchaseRecord,
  QrPicture,
  TerminalRecord,
  Wallet,
} from './types';

/** Amounts that the customer has typed are sent as strings of digits. */
interface DepositMove {
  accountNumber?: string;
  amount: string;
  walletID: string;
}

interface WalletTransfer {
  receiverID: string;
  amount: string;
  fromWalletId: string;
}

/** Each creation makes another wallet, so none may be sent twice unasked. */
const creation = (path: string, body: object) =>
  moneyOrder<CreatedWallet>(path, body, { proof: ({ walletID }) => walletID });

export const DigitalRialApi = {
  getDigitalRialWallet: () => HttpService.get<Wallet[]>(DIGITAL_RIAL_WALLET, { none: [] }),

  getDigitalRialWalletByWalletID: (walletID: string) =>
    HttpService.get<Wallet | null>(pathTo(DIGITAL_RIAL_WALLET, walletID)),

  createDigitalRialWallet: () => creation(DIGITAL_RIAL_WALLET, {}),

  createBusinessDigitalRialWallet: (body: BusinessWallet) => creation(DIGITAL_RIAL_BUSINESS, body),

  getMineTerminals: () => HttpService.get<TerminalRecord[]>(DIGITAL_RIAL_TERMINALS, { none: [] }),

  changeStatusRialDigital: (body: { state: string; walletID: string }) =>
    changing(HttpService.put(DIGITAL_RIAL_WALLET, body)),

  getDigitalRialBill: (params: { page: number; walletId: string }) =>
    HttpService.get<{ content?: BillEntry[] | null; hasMoreData?: boolean }>(DIGITAL_RIAL_BILL, { params, none: {} }),

  getDigitalRialTransactions: (params?: Query) => HttpService.get<unknown>(DIGITAL_RIAL_TRANSACTIONS, { params }),

  purchaseDigitalRial: (body: DepositMove) => receiptOrder(PURCHASE_DIGITAL_RIAL, body),

  sellDigitalRial: (body: DepositMove) => receiptOrder(SELL_DIGITAL_RIAL, body),

  inquiry: (body: WalletTransfer) => HttpService.post(DIGITAL_RIAL_INQUERY, body),

  transferDigitalRial: (body: WalletTransfer) => receiptOrder(TRANSFER_DIGITAL_RIAL, body),

  buyQR: (params: { amount: string; businessWalletId: string }) =>
    HttpService.get<QrPicture | null>(DIGITAL_RIAL_QR_BUY, { params }),

  decodeQr: (body: { image: string }) => HttpService.post<MerchantQr | null>(DIGITAL_RIAL_DECODE_QR_CODE, body),

  transferBusinessDigitalRialBusiness: (body: { fromWalletId: string; qrImage: string }) =>
    receiptOrder(DIGITAL_RIAL_TRANSFER__BUSINESS, body),

  getDigitalRialPurchases: (params: { page: number; posSerial: string }) =>
    HttpService.get<{ successPurchases?: PurchaseRecord[] | null }>(DIGITAL_RIAL_BUSINESS_PURCHASE, {
      params,
      none: {},
    }),

  refundDigitalRialPurchase: ({ amount, destWalletNo, id, sourceWalletNo }: PurchaseRecord) =>
    receiptOrder(DIGITAL_RIAL_BUSINESS_REFUND, { amount, destWalletNo, id, sourceWalletNo }),
};
