import type { DepositDetail, DepositList } from '../types/deposit';
import { DEPOSIT, pathTo } from './endpoints';
import { HttpService } from './HttpService';

export const depositCalls = {
  getDeposits: () => HttpService.get<DepositList>(DEPOSIT),

  getDepositDetails: (accountNumber: string) => HttpService.get<DepositDetail>(pathTo(DEPOSIT, accountNumber)),
};
