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
import { newReducer } from '../newReducer';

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

export const widgetsReducer = newReducer(initialWidgetsState, {
  [types.GET_WIDGETS_DATA]: (widgets, { listNumber }) => ({ ...widgets, listNumber: listNumber + 1 }),
  [types.GET_AVAILABLE_WIDGETS]: 'availableWidgets',
  [types.GET_MINE_WIDGETS]: 'mineWidget',
  [types.GET_WIDGETS_ACTIONS]: 'actions',
  [types.GET_WIDGETS_DEFAULT_CONFIG]: 'defaultConfig',
  [types.GET_WIDGETS_DETAILS]: 'details',
  [types.GET_WIDGETS_ID]: 'widgetId',
  [types.GET_WIDGETS_TYPES]: 'types',
  [types.SET_WIDGET_USER_CONFIG]: (saved, { userConfig }) => ({
    userConfig: { ...userConfig, [saved.widget]: saved.userConfig },
  }),
});
