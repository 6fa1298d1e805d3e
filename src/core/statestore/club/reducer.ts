import type { Reducer } from 'redux';
import type { ClubPoints } from '../../types/widget';
import { CLEAR_CUSTOMER, GET_CLUB_WIDGETS_DATA } from '../actionTypes';
import type { RootAction } from '../newStore';

export interface ClubState {
  data: ClubPoints[] | null;
}

const initialClubState: ClubState = { data: null };

export const clubReducer: Reducer<ClubState, RootAction> = (state = initialClubState, action) => {
  switch (action.type) {
    case GET_CLUB_WIDGETS_DATA:
      return { ...state, data: action.payload };
    case CLEAR_CUSTOMER:
      return initialClubState;
    default:
      return state;
  }
};
