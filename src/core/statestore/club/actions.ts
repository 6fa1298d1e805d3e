import { GET_CLUB_WIDGETS_DATA } from '../actionTypes';
import type { ClubState } from './reducer';

export const getClubWidgetsData = (payload: ClubState['data']) => ({ type: GET_CLUB_WIDGETS_DATA, payload }) as const;
