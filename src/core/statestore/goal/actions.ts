import { GET_GOAL_WIDGETS_DATA } from '../actionTypes';
import type { GoalState } from './reducer';

export const getGoalWidgetsData = (payload: GoalState['data']) => ({ type: GET_GOAL_WIDGETS_DATA, payload }) as const;
