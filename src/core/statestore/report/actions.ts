import { GET_REPORT_WIDGETS_DATA } from '../actionTypes';
import type { ReportState } from './reducer';

export const getReportWidgetsData = (payload: ReportState['data']) =>
  ({ type: GET_REPORT_WIDGETS_DATA, payload }) as const;
