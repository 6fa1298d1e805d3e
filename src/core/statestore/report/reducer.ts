import type { MonthlyReport } from '../../types/widget';
import { GET_REPORT_WIDGETS_DATA } from '../actionTypes';
import { newReducer } from '../newReducer';

export interface ReportState {
  data: MonthlyReport | null;
  endDate: string | null;
  startDate: string | null;
  sumOfTransactions: number;
}

export const reportReducer = newReducer<ReportState>(
  { data: null, endDate: null, startDate: null, sumOfTransactions: 0 },
  { [GET_REPORT_WIDGETS_DATA]: 'data' },
);
