import { depositCalls } from '@/core/net/depositCalls';
import {
  ACCOUNT_OPENING_APPROVE,
  BLOCK_DEPOSIT,
  CLOSE_DEPOSIT,
  DEPOSIT,
  DEPOSIT_IBAN,
  DEPOSIT_ORDER,
  DEPOSIT_UNFREEZE,
  pathTo,
} from '@/core/net/endpoints';
import { HttpService } from '@/core/net/HttpService';
import { moneyOrderWithoutAnswer } from '@/core/net/moneyOrder';
import type { Id } from '@/core/types/common';
import type { BlockRequest, IbanOwners } from './types';

export const DepositsApi = {
  ...depositCalls,

  sortDeposit: (body: { favoriteItems: Id[] }) => HttpService.post(DEPOSIT_ORDER, body),

  /** Makes it a favourite, or no longer one. */
  addDepositToFavorite: (id: Id) => HttpService.post(pathTo(DEPOSIT, id, 'favorite'), {}),

  inquiryIban: (iban: string) => HttpService.get<IbanOwners | undefined>(pathTo(DEPOSIT_IBAN, iban)),

  changeTitle: (id: Id, body: { title: string }) => HttpService.patch(pathTo(DEPOSIT, id), body),

  blockDeposit: (body: BlockRequest) => HttpService.patch(BLOCK_DEPOSIT, body),

  unfreezingDeposit: (body: { accountNumber: string }) => HttpService.post(DEPOSIT_UNFREEZE, body),

  /** The balance goes to `toAccountNumber`, which is null for an empty deposit. */
  closeDeposit: (body: { accountNumber: string; toAccountNumber: string | null }) =>
    moneyOrderWithoutAnswer(CLOSE_DEPOSIT, body),

  /** The customer accepts the rules of this product. */
  acceptOpenDepositApprove: (id: Id) => HttpService.post(ACCOUNT_OPENING_APPROVE, { id }),
};
