import { depositCalls } from '../../net/depositCalls';
import { newestOnly } from '../../hooks/newestOnly';
import type { Thunk } from '../newStore';
import { widgetFetcher } from '../widgets/widgetFetcher';
import { getAllDeposits, getDepositWidgetsData } from './actions';

const newest = newestOnly();

export const fetchAllDeposits = (): Thunk<Promise<void>> => (dispatch) =>
  newest(depositCalls.getDeposits, ({ data }) => dispatch(getAllDeposits(data)));

/** Loads the deposits of the home screen's widget. */
export const fetchDepositWidget = widgetFetcher('deposit', getDepositWidgetsData);
