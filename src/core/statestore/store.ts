import { useDispatch, useSelector } from 'react-redux';
import { newStore, type Dispatch, type RootState } from './newStore';

export type { Dispatch, RootAction, RootState, Thunk } from './newStore';

/** Everything the app has learnt from the server, for the life of the process. */
export const store = newStore();

export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch = useDispatch.withTypes<Dispatch>();
