import type { Reducer } from 'redux';
import { GET_APP_OTHER_DATA } from '../actionTypes';
import type { AppAction } from './actions';

export interface AppState {
  others: {
    /** Seconds for which a code sent by SMS is valid. */
    otpTtl?: number;
  };
}

export const initialAppState: AppState = { others: {} };

export const appReducer: Reducer<AppState, AppAction> = (state = initialAppState, action) => {
  switch (action.type) {
    case GET_APP_OTHER_DATA:
      return { ...state, others: action.payload };
    default:
      return state;
  }
};
