import { applyMiddleware, combineReducers, legacy_createStore as createStore, type Reducer } from 'redux';
import { thunk, type ThunkAction, type ThunkDispatch } from 'redux-thunk';
import { appReducer } from './app/reducer';
import { bpmsReducer } from './bpms/reducer';
import { cardReducer } from './card/reducer';
import type { ClearCustomer } from './clearCustomer';
import { clubReducer } from './club/reducer';
import { contactsReducer } from './contacts/reducer';
import { depositReducer } from './deposit/reducer';
import { digitalGiftReducer } from './digitalGift/reducer';
import { goalReducer } from './goal/reducer';
import { reportReducer } from './report/reducer';
import { settingsReducer } from './settings/reducer';
import { tagsReducer } from './tags/reducer';
import type { TransactionAction } from './transaction/actions';
import { transactionReducer } from './transaction/reducer';
import { transferReducer } from './transfer/reducer';
import { userReducer } from './user/reducer';
import type { WidgetsAction } from './widgets/actions';
import { widgetsReducer } from './widgets/reducer';

const slices = {
  app: appReducer,
  bpms: bpmsReducer,
  card: cardReducer,
  club: clubReducer,
  contacts: contactsReducer,
  deposit: depositReducer,
  digitalGift: digitalGiftReducer,
  goal: goalReducer,
  report: reportReducer,
  settings: settingsReducer,
  tags: tagsReducer,
  transaction: transactionReducer,
  transfer: transferReducer,
  user: userReducer,
  widgets: widgetsReducer,
};

export type RootState = { [Slice in keyof typeof slices]: ReturnType<(typeof slices)[Slice]> };

type Creators =
  | typeof import('./app/actions')
  | typeof import('./bpms/actions')
  | typeof import('./card/actions')
  | typeof import('./club/actions')
  | typeof import('./contacts/actions')
  | typeof import('./deposit/actions')
  | typeof import('./digitalGift/actions')
  | typeof import('./goal/actions')
  | typeof import('./report/actions')
  | typeof import('./settings/actions')
  | typeof import('./tags/actions')
  | typeof import('./transaction/actions')
  | typeof import('./transfer/actions')
  | typeof import('./user/actions')
  | typeof import('./widgets/actions');
type MadeBy<File> = File extends unknown
  ? ReturnType<Extract<File[keyof File], (...values: never[]) => { type: string }>>
  : never;

/** Every slice gets all of them. */
export type RootAction = MadeBy<Creators> | ClearCustomer | TransactionAction | WidgetsAction;
export type Dispatch = ThunkDispatch<RootState, undefined, RootAction>;
export type Thunk<Result = void> = ThunkAction<Result, RootState, undefined, RootAction>;

// Redux types the starting state of a reducer with named actions as `never`.
const reducer = combineReducers(slices) as unknown as Reducer<RootState, RootAction, Partial<RootState>>;

export const newStore = (state?: Partial<RootState>) =>
  createStore(reducer, state, applyMiddleware<Dispatch, RootState>(thunk));
