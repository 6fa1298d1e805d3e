import type { Reducer } from 'redux';
import type { SavingsGoal } from '../../types/widget';
import { CLEAR_CUSTOMER, GET_GOAL_WIDGETS_DATA } from '../actionTypes';
import type { RootAction } from '../newStore';

export interface GoalState {
  data: SavingsGoal[] | null;
}

const initialGoalState: GoalState = { data: null };

export const goalReducer: Reducer<GoalState, RootAction> = (state = initialGoalState, action) => {
  switch (action.type) {
    case GET_GOAL_WIDGETS_DATA:
      return { ...state, data: action.payload };
    case CLEAR_CUSTOMER:
      return initialGoalState;
    default:
      return state;
  }
};
