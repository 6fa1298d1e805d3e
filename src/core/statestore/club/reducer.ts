import type { ClubPoints } from '../../types/widget';
import { GET_CLUB_WIDGETS_DATA } from '../actionTypes';
import { newReducer } from '../newReducer';

export interface ClubState {
  data: ClubPoints[] | null;
}

export const clubReducer = newReducer<ClubState>({ data: null }, { [GET_CLUB_WIDGETS_DATA]: 'data' });
