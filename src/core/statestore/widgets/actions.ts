import type { WidgetType } from '../../constants/widgets';
import type { ByWidgetType, WidgetEntry, WidgetUserConfig } from '../../types/widget';
import { isRecord, recordsIn } from '../../util/records';
import * as types from '../actionTypes';
import type { WidgetsState } from './reducer';

const byType = <Value>(entries: readonly WidgetEntry[], valueOf: (entry: WidgetEntry) => Value): ByWidgetType<Value> =>
  Object.fromEntries(entries.map((entry) => [entry.widget.type, valueOf(entry)]));

const detailsOf = ({ widget }: WidgetEntry) => {
  const { backgroundImage, dataLength, hasMetaData, icon, id, staticConfig, title, view } = widget;
  const { filterMaxLength: maxLength, totalLength: total } = widget;
  return { backgroundImage, dataLength, hasMetaData, icon, id, maxLength, staticConfig, title, total, view };
};

/** The customer's widgets, as the bank lists them. Entries that can't be read are left out. */
export const getWidgetsData = (list: readonly WidgetEntry[] | null) => {
  const entries = recordsIn(list).filter(({ widget }) => isRecord(widget));
  return {
    type: types.GET_WIDGETS_DATA,
    payload: {
      isListMissing: !Array.isArray(list),
      types: entries.map(({ widget }) => widget.type),
      mineWidget: entries.map(({ id, widget: { icon, title } }) => ({ icon, id, title, type: 'userWidget' as const })),
      actions: byType(entries, ({ widget }) => widget.actions),
      defaultConfig: byType(entries, ({ widget }) => widget.defaultConfig),
      details: byType(entries, detailsOf),
      userConfig: byType(entries, ({ userConfig }) => userConfig),
      widgetId: byType(entries, ({ id }) => id),
    },
  } as const;
};

/** Widgets that can be added to the home screen. */
export const getAvailableWidgets = (payload: WidgetsState['availableWidgets']) =>
  ({ type: types.GET_AVAILABLE_WIDGETS, payload }) as const;

export const getMineWidgets = (payload: WidgetsState['mineWidget']) =>
  ({ type: types.GET_MINE_WIDGETS, payload }) as const;

/**
 * Stores the settings that the bank has just saved for one widget. Unlike a new list, this doesn't remount the widgets.
 */
export const setWidgetUserConfig = (widget: WidgetType, userConfig: WidgetUserConfig) =>
  ({ type: types.SET_WIDGET_USER_CONFIG, payload: { widget, userConfig } }) as const;

/** The slice takes these too, though nothing here makes them. */
export type WidgetsAction =
  | { type: typeof types.GET_WIDGETS_ACTIONS; payload: WidgetsState['actions'] }
  | { type: typeof types.GET_WIDGETS_DEFAULT_CONFIG; payload: WidgetsState['defaultConfig'] }
  | { type: typeof types.GET_WIDGETS_DETAILS; payload: WidgetsState['details'] }
  | { type: typeof types.GET_WIDGETS_ID; payload: WidgetsState['widgetId'] }
  | { type: typeof types.GET_WIDGETS_TYPES; payload: WidgetsState['types'] };
