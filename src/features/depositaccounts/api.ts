import { depositCalls } from '@/core/net/depositCalls';
import { DEPOSIT, pathTo } from '@/core/net/endpoints';
import { HttpService } from '@/core/net/HttpService';
import type { Id } from '@/core/types/common';

export const DepositsApi = {
  ...depositCalls,

  /** Makes it a favourite, or no longer one. */
  addDepositToFavorite: (id: Id) => HttpService.post(pathTo(DEPOSIT, id, 'favorite'), {}),
};
