import type { DepositDetail, DepositList } from '../types/deposit';
import { EMPTY_PAIR } from '../util/records';
import { DEPOSIT, pathTo } from './endpoints';
import { HttpService } from './HttpService';

export const depositCalls = {
  getDeposits: () => HttpService.get<DepositList>(DEPOSIT, { none: EMPTY_PAIR }),

  getDepositDetails: (accountNumber: string) => HttpService.get<DepositDetail>(pathTo(DEPOSIT, accountNumber)),
};
