import { depositCalls } from '../../net/depositCalls';
import { newestOnly } from '../../hooks/newestOnly';
import { pairIn } from '../../util/records';
import type { Dispatch, Thunk } from '../newStore';
import { shared } from '../shared';
import { widgetFetcher } from '../widgets/widgetFetcher';
import { getAllDeposits, getDepositWidgetsData } from './actions';

const newest = newestOnly();

const loadAll = shared((dispatch: Dispatch) =>
  newest(depositCalls.getDeposits, ({ data }) => dispatch(getAllDeposits(pairIn(data)))),
);
export const fetchAllDeposits = (): Thunk<Promise<void>> => loadAll;

/** Loads the deposits of the home screen's widget. */
export const fetchDepositWidget = widgetFetcher('deposit', getDepositWidgetsData);
