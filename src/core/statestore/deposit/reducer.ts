import type { Reducer } from 'redux';
import type { NotLoaded } from '../../types/common';
import type { DepositDetail, DepositList, DepositWidgetData } from '../../types/deposit';
import * as types from '../actionTypes';
import type { RootAction } from '../newStore';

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

export const depositReducer: Reducer<DepositState, RootAction> = (state = initialDepositState, action) => {
  switch (action.type) {
    case types.GET_ALL_DEPOSIT:
      return { ...state, allDeposits: action.payload };
    case types.GET_DEPOSIT_ACCOUNT_NUMBER:
      return { ...state, accountNumber: action.payload };
    case types.GET_DEPOSIT_AMOUNT_LIMITATION:
      return { ...state, minimumDepositAmount: action.payload.min, maximumDepositAmount: action.payload.max };
    case types.GET_DEPOSIT_DETAILS:
      return { ...state, details: action.payload };
    case types.GET_DEPOSIT_GROUP_ENABLED:
      return { ...state, depositGroupEnabled: action.payload };
    case types.GET_DEPOSIT_OCCUPATION_CODES:
      return { ...state, occupationCodes: action.payload.flatMap(occupationOf) };
    case types.GET_DEPOSIT_WIDGETS_DATA:
      return { ...state, data: action.payload };
    case types.GET_MAXIMUM_DEPOSIT_AMOUNT:
      return { ...state, maximumDepositAmount: action.payload };
    case types.GET_MINIMUM_DEPOSIT_AMOUNT:
      return { ...state, minimumDepositAmount: action.payload };
    case types.SET_DEPOSIT_DETAIL:
      return { ...state, depositDetail: action.payload };
    case types.CLEAR_CUSTOMER: {
      const { depositGroupEnabled, maximumDepositAmount, minimumDepositAmount, occupationCodes } = state;
      return {
        ...initialDepositState,
        depositGroupEnabled,
        maximumDepositAmount,
        minimumDepositAmount,
        occupationCodes,
      };
    }
    default:
      return state;
  }
};
