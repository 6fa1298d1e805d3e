import { GET_APP_OTHER_DATA } from '../actionTypes';
import type { AppState } from './reducer';

export const getAppOthersData = (payload: AppState['others']) => ({ type: GET_APP_OTHER_DATA, payload }) as const;

export type AppAction = ReturnType<typeof getAppOthersData>;
