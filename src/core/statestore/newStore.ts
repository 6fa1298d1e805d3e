import { applyMiddleware, combineReducers, legacy_createStore as createStore, type Reducer } from 'redux';
import { thunk, type ThunkAction, type ThunkDispatch } from 'redux-thunk';
import type { AppAction } from './app/actions';
import { appReducer } from './app/reducer';
import type { BpmsAction } from './bpms/actions';
import { bpmsReducer } from './bpms/reducer';
import type { CardAction } from './card/actions';
import { cardReducer } from './card/reducer';
import type { ClubAction } from './club/actions';
import { clubReducer } from './club/reducer';
import type { ContactsAction } from './contacts/actions';
import { contactsReducer } from './contacts/reducer';
import type { DepositAction } from './deposit/actions';
import { depositReducer } from './deposit/reducer';
import type { DigitalGiftAction } from './digitalGift/actions';
import { digitalGiftReducer } from './digitalGift/reducer';
import type { GoalAction } from './goal/actions';
import { goalReducer } from './goal/reducer';
import type { ReportAction } from './report/actions';
import { reportReducer } from './report/reducer';
import type { SettingsAction } from './settings/actions';
import { settingsReducer } from './settings/reducer';
import type { TagsAction } from './tags/actions';
import { tagsReducer } from './tags/reducer';
import type { TransactionAction } from './transaction/actions';
import { transactionReducer } from './transaction/reducer';
import type { TransferAction } from './transfer/actions';
import { transferReducer } from './transfer/reducer';
import type { UserAction } from './user/actions';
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
export type RootAction =
  | AppAction
  | BpmsAction
  | CardAction
  | ClubAction
  | ContactsAction
  | DepositAction
  | DigitalGiftAction
  | GoalAction
  | ReportAction
  | SettingsAction
  | TagsAction
  | TransactionAction
  | TransferAction
  | UserAction
  | WidgetsAction;
export type Dispatch = ThunkDispatch<RootState, undefined, RootAction>;
export type Thunk<Result = void> = ThunkAction<Result, RootState, undefined, RootAction>;

// Redux types the starting state of a reducer with named actions as `never`.
const reducer = combineReducers(slices) as unknown as Reducer<RootState, RootAction, Partial<RootState>>;

export const newStore = (state?: Partial<RootState>) =>
  createStore(reducer, state, applyMiddleware<Dispatch, RootState>(thunk));
