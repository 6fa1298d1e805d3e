import { GET_CLUB_WIDGETS_DATA } from '../actionTypes';
import type { ClearCustomer } from '../clearCustomer';
import type { ClubState } from './reducer';

export const getClubWidgetsData = (payload: ClubState['data']) => ({ type: GET_CLUB_WIDGETS_DATA, payload }) as const;

export type ClubAction = ClearCustomer | ReturnType<typeof getClubWidgetsData>;
