import { useDispatch, useSelector } from 'react-redux';
import { applyMiddleware, combineReducers, legacy_createStore as createStore, type Reducer } from 'redux';
import { thunk, type ThunkDispatch } from 'redux-thunk';
import type { AppAction } from './app/actions';
import { appReducer, type AppState } from './app/reducer';

export interface RootState {
  app: AppState;
}
export type RootAction = AppAction;
export type Dispatch = ThunkDispatch<RootState, undefined, RootAction>;

// Redux types the starting state of a reducer with named actions as `never`.
const reducer = combineReducers({ app: appReducer }) as Reducer<RootState, RootAction, Partial<RootState>>;

export const newStore = (state?: Partial<RootState>) =>
  createStore(reducer, state, applyMiddleware<Dispatch, RootState>(thunk));

/** Everything the app has learnt from the server, for the life of the process. */
export const store = newStore();

export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch = useDispatch.withTypes<Dispatch>();
