import { contactCalls } from '@/core/net/contactCalls';
import {
  AUTOMATIC_TRANSFER_DETAIL,
  CARD_TRANSFER,
  CARD_TRANSFER_OTP,
  CHECK_POSSIBILITY,
  DEPOSIT_TO_CARD,
  NORMAL_TRANSFER,
  pathTo,
  PAYA_TRANSFER,
  POL_TRANSFER,
  SATNA_TRANSFER,
  TRANSFER_AUTO_LIST,
  TRANSFER_AUTO_LIST_NOW,
  TRANSFER_AUTO_LIST_SKIP,
  TRANSFER_CONFIG,
  TRANSFER_LIMITATION,
} from '@/core/net/endpoints';
import { HttpService } from '@/core/net/HttpService';
import { moneyOrderWithoutAnswer, receiptOrder } from '@/core/net/moneyOrder';
import { transferCalls } from '@/core/net/transferCalls';
import type { Id } from '@/core/types/common';
import type { AccountTransfer, AutoTransferPage, AutoTransferTerms, CardOtpRequest, CardTransfer } from './requests';
import type { TransferLimits, TransferMessage } from './types';

export const TransferApi = {
  ...transferCalls,
  ...contactCalls,

  getTransferLimitation: (params: { destination: string; source: string }) =>
    HttpService.get<TransferLimits>(TRANSFER_LIMITATION, { params, none: {} }),

  getFundTransferConfig: (params: { destination: string; source: string; amount: number | string }) =>
    HttpService.get<TransferMessage | null>(TRANSFER_CONFIG, { params, none: null }),

  normalTransfer: (body: AccountTransfer) => receiptOrder(NORMAL_TRANSFER, body),
  payaTransfer: (body: AccountTransfer) => receiptOrder(PAYA_TRANSFER, body),
  satnaTransfer: (body: AccountTransfer) => receiptOrder(SATNA_TRANSFER, body),
  polTransfer: (body: AccountTransfer) => receiptOrder(POL_TRANSFER, body),
  cardTransfer: (body: CardTransfer) => receiptOrder(CARD_TRANSFER, body),
  depositTocard: (body: object) => moneyOrderWithoutAnswer(DEPOSIT_TO_CARD, body),

  checkTransferPsossibility: (body: object) => HttpService.post<unknown>(CHECK_POSSIBILITY, body),

  sentCardOTP: (body: CardOtpRequest) => HttpService.post<unknown>(CARD_TRANSFER_OTP, body),

  /** The first page is 0. */
  getAutoTransferList: (params: { hasMoreData: boolean; page: number; size: number }) =>
    HttpService.get<AutoTransferPage>(TRANSFER_AUTO_LIST, { params, none: {} }),

  GetAutomaticTransfer: (id: Id) => HttpService.get<AutoTransferTerms>(pathTo(AUTOMATIC_TRANSFER_DETAIL, id)),

  /** Cancels only the next run. An order, because a repetition cancels the run after that too. */
  skipAutoTransfer: (id: Id) => moneyOrderWithoutAnswer(pathTo(TRANSFER_AUTO_LIST_SKIP, id)),

  transferNowAutoTransfer: (body: { id: Id }) => moneyOrderWithoutAnswer(TRANSFER_AUTO_LIST_NOW, body),
};
