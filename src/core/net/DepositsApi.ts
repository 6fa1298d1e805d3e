import type { Id } from '../types/common';
import type { DepositDetail, DepositList } from '../types/deposit';
import { DEPOSIT, pathTo } from './endpoints';
import { HttpService } from './HttpService';

export const DepositsApi = {
  getDeposits: () => HttpService.get<DepositList>(DEPOSIT),

  getDepositDetails: (accountNumber: string) => HttpService.get<DepositDetail>(pathTo(DEPOSIT, accountNumber)),

  /** Makes it a favourite, or no longer one. */
  addDepositToFavorite: (id: Id) => HttpService.post(pathTo(DEPOSIT, id, 'favorite'), {}),
};
