import type { Reducer } from 'redux';
import type { MonthlyReport } from '../../types/widget';
import { CLEAR_CUSTOMER, GET_REPORT_WIDGETS_DATA } from '../actionTypes';
import type { RootAction } from '../newStore';

export interface ReportState {
  data: MonthlyReport | null;
  endDate: string | null;
  startDate: string | null;
  sumOfTransactions: number;
}

const initialReportState: ReportState = { data: null, endDate: null, startDate: null, sumOfTransactions: 0 };

export const reportReducer: Reducer<ReportState, RootAction> = (state = initialReportState, action) => {
  switch (action.type) {
    case GET_REPORT_WIDGETS_DATA:
      return { ...state, data: action.payload };
    case CLEAR_CUSTOMER:
      return initialReportState;
    default:
      return state;
  }
};
