import type { SavingsGoal } from '../../types/widget';
import { GET_GOAL_WIDGETS_DATA } from '../actionTypes';
import { newReducer } from '../newReducer';

export interface GoalState {
  data: SavingsGoal[] | null;
}

export const goalReducer = newReducer<GoalState>({ data: null }, { [GET_GOAL_WIDGETS_DATA]: 'data' });
