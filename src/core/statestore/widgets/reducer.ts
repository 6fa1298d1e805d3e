import type { Reducer } from 'redux';
import type { WidgetType } from '../../constants/widgets';
import type { Id } from '../../types/common';
import type {
  ArrangedWidget,
  ByWidgetType,
  WidgetDefaultConfig,
  WidgetDetails,
  WidgetUserConfig,
} from '../../types/widget';
import * as types from '../actionTypes';
import type { RootAction } from '../newStore';

export interface WidgetsState {
  actions: ByWidgetType<unknown[]>;
  availableWidgets: ArrangedWidget[];
  defaultConfig: ByWidgetType<WidgetDefaultConfig>;
  details: ByWidgetType<WidgetDetails>;
  /** The bank's last answer was no list of widgets, so nobody knows which the customer has. */
  isListMissing: boolean;
  /** How often the customer's list has been loaded. */
  listNumber: number;
  /** The customer's widgets in their order. */
  mineWidget: ArrangedWidget[];
  types: WidgetType[];
  userConfig: ByWidgetType<WidgetUserConfig | null>;
  widgetId: ByWidgetType<Id>;
}

const initialWidgetsState: WidgetsState = {
  actions: {},
  availableWidgets: [],
  defaultConfig: {},
  details: {},
  isListMissing: false,
  listNumber: 0,
  mineWidget: [],
  types: [],
  userConfig: {},
  widgetId: {},
};

export const widgetsReducer: Reducer<WidgetsState, RootAction> = (state = initialWidgetsState, action) => {
  switch (action.type) {
    case types.GET_WIDGETS_DATA:
      return { ...state, ...action.payload, listNumber: state.listNumber + 1 };
    case types.GET_AVAILABLE_WIDGETS:
      return { ...state, availableWidgets: action.payload };
    case types.GET_MINE_WIDGETS:
      return { ...state, mineWidget: action.payload };
    case types.GET_WIDGETS_ACTIONS:
      return { ...state, actions: action.payload };
    case types.GET_WIDGETS_DEFAULT_CONFIG:
      return { ...state, defaultConfig: action.payload };
    case types.GET_WIDGETS_DETAILS:
      return { ...state, details: action.payload };
    case types.GET_WIDGETS_ID:
      return { ...state, widgetId: action.payload };
    case types.GET_WIDGETS_TYPES:
      return { ...state, types: action.payload };
    case types.SET_WIDGET_USER_CONFIG:
      return { ...state, userConfig: { ...state.userConfig, [action.payload.widget]: action.payload.userConfig } };
    case types.CLEAR_CUSTOMER:
      return initialWidgetsState;
    default:
      return state;
  }
};
