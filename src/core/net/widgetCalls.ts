import type { Id } from '../types/common';
import type { ArrangedWidget, WidgetEntry } from '../types/widget';
import { pathTo, WIDGET_DATA, WIDGET_LIST, WIDGETS } from './endpoints';
import { HttpService } from './HttpService';

/** Widgets of the customer go by the id of their entry, those of the catalogue by their own. */
export const widgetCalls = {
  /** The customer's widgets in their order. */
  getWidgetList: () => HttpService.get<WidgetEntry[]>(WIDGET_LIST),

  /** What a widget shows. Each type has a record of its own. */
  getWidgetData: <Data>(id: Id) => HttpService.get<Data>(pathTo(WIDGET_DATA, id), { mayBeEmpty: true }),

  /** All that can be added to the home screen. */
  getAvailableWidgets: () => HttpService.get<Omit<ArrangedWidget, 'type'>[]>(WIDGETS),
};
