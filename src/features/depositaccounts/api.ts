import { changing, noteDoubt } from '@/core/net/changes';
import { depositCalls } from '@/core/net/depositCalls';
import {
  ACCOUNT_CONDITION_CONTROLLER_UPDATE,
  ACCOUNT_OPENING,
  ACCOUNT_OPENING_APPROVE,
  ADD_SIGN,
  BLOCK_DEPOSIT,
  CLOSE_DEPOSIT,
  DEPOSIT,
  DEPOSIT_IBAN,
  DEPOSIT_ORDER,
  DEPOSIT_UNFREEZE,
  pathTo,
  SIGN_CUSTOMER,
} from '@/core/net/endpoints';
import { HttpService } from '@/core/net/HttpService';
import { moneyOrderWithoutAnswer } from '@/core/net/moneyOrder';
import { getDepositFlag } from '@/core/statestore/app/actions';
import type { Id } from '@/core/types/common';
import type { BlockRequest, DepositProduct, IbanOwners, Signature } from './types';

export const DepositsApi = {
  ...depositCalls,

  sortDeposit: (body: { favoriteItems: Id[] }) => changing(HttpService.post(DEPOSIT_ORDER, body), getDepositFlag),

  /** Toggles: adds it to the favourites, or removes it. */
  addDepositToFavorite: (id: Id) => changing(HttpService.post(pathTo(DEPOSIT, id, 'favorite'), {}), getDepositFlag),

  inquiryIban: (iban: string) => HttpService.get<IbanOwners>(pathTo(DEPOSIT_IBAN, iban), { none: {} }),

  changeTitle: (id: Id, body: { title: string }) =>
    changing(HttpService.patch(pathTo(DEPOSIT, id), body), getDepositFlag),

  /** Blocks or releases an amount. A block that is sent twice takes the amount twice from what can be spent. */
  blockDeposit: (body: BlockRequest) =>
    moneyOrderWithoutAnswer(BLOCK_DEPOSIT, body, { method: 'PATCH', signal: getDepositFlag }),

  unfreezingDeposit: (body: { accountNumber: string }) =>
    changing(HttpService.post(DEPOSIT_UNFREEZE, body), getDepositFlag),

  /** The balance goes to `toAccountNumber`, which is null for an empty deposit. */
  closeDeposit: (body: { accountNumber: string; toAccountNumber: string | null }) =>
    moneyOrderWithoutAnswer(CLOSE_DEPOSIT, body, { signal: getDepositFlag }),

  getaccountOpening: () => HttpService.get<DepositProduct[]>(ACCOUNT_OPENING, { none: [] }),

  /** The customer accepts the rules of this product. */
  acceptOpenDepositApprove: (id: Id) => HttpService.post(ACCOUNT_OPENING_APPROVE, { id }),

  getSignCustomer: () => HttpService.get<Signature[]>(SIGN_CUSTOMER, { none: [] }),

  /** A PNG in Base64, without the "data:" prefix. */
  getAddSign: (body: { signatureBase64Image: string }) =>
    HttpService.post<Partial<Signature> | undefined>(ADD_SIGN, body).catch(noteDoubt),

  /** Grants the right to withdraw from the account. */
  accountConditionControllerUpdate: (body: { account: string; signers: { signSerial: Id }[] }) =>
    changing(HttpService.post(ACCOUNT_CONDITION_CONTROLLER_UPDATE, body)),
};
