import type { Id } from '../types/common';
import type { ArrangedWidget, WidgetEntry } from '../types/widget';
import { pathTo, WIDGET_DATA, WIDGET_LIST, WIDGETS } from './endpoints';
import { HttpService } from './HttpService';

/**
 * The id of a widget on the home screen is that of its entry in the customer's list, not that of the widget in the
 * catalogue.
 */
export const widgetCalls = {
  /** The customer's widgets in their order. Home says when the list is missing. */
  getWidgetList: () => HttpService.get<WidgetEntry[]>(WIDGET_LIST),

  /** The data that a widget shows, whose fields depend on its type. */
  getWidgetData: <Data>(id: Id) => HttpService.get<Data | null>(pathTo(WIDGET_DATA, id), { none: null }),

  /** All that can be added to the home screen. */
  getAvailableWidgets: () => HttpService.get<Omit<ArrangedWidget, 'type'>[]>(WIDGETS, { none: [] }),
};
