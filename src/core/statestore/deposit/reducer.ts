import type { NotLoaded } from '../../types/common';
import type { DepositDetail, DepositList, DepositWidgetData } from '../../types/deposit';
import * as types from '../actionTypes';
import { newReducer } from '../newReducer';

export interface DepositState {
  accountNumber: string | 0;
  allDeposits: DepositList | NotLoaded;
  data: DepositWidgetData | null;
  depositGroupEnabled: boolean;
  /** The deposit that any screen loaded last. */
  details: DepositDetail | null;
  maximumDepositAmount: number | null;
  minimumDepositAmount: number | null;
  occupationCodes: { id: string; title: string }[];
  /** The deposit whose page is open. */
  depositDetail: Partial<DepositDetail>;
}

const initialDepositState: DepositState = {
  accountNumber: 0,
  allDeposits: [],
  data: null,
  depositGroupEnabled: false,
  details: null,
  maximumDepositAmount: null,
  minimumDepositAmount: null,
  occupationCodes: [],
  depositDetail: {},
};

/** Each record holds one occupation: its title under its code. */
const occupationOf = (record: Record<string, string>) =>
  Object.entries(record)
    .slice(0, 1)
    .map(([id, title]) => ({ id, title }));

export const depositReducer = newReducer(
  initialDepositState,
  {
    [types.GET_ALL_DEPOSIT]: 'allDeposits',
    [types.GET_DEPOSIT_ACCOUNT_NUMBER]: 'accountNumber',
    [types.GET_DEPOSIT_AMOUNT_LIMITATION]: ({ min, max }) => ({ minimumDepositAmount: min, maximumDepositAmount: max }),
    [types.GET_DEPOSIT_DETAILS]: 'details',
    [types.GET_DEPOSIT_GROUP_ENABLED]: 'depositGroupEnabled',
    [types.GET_DEPOSIT_OCCUPATION_CODES]: (codes) => ({ occupationCodes: codes.flatMap(occupationOf) }),
    [types.GET_DEPOSIT_WIDGETS_DATA]: 'data',
    [types.GET_MAXIMUM_DEPOSIT_AMOUNT]: 'maximumDepositAmount',
    [types.GET_MINIMUM_DEPOSIT_AMOUNT]: 'minimumDepositAmount',
    [types.SET_DEPOSIT_DETAIL]: 'depositDetail',
  },
  ['depositGroupEnabled', 'maximumDepositAmount', 'minimumDepositAmount', 'occupationCodes'],
);
