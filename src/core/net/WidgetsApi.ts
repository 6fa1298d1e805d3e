import type { ArrangedWidget, WidgetEntry } from '../types/widget';
import { WIDGET_LIST, WIDGETS } from './endpoints';
import { HttpService } from './HttpService';

export const WidgetsApi = {
  /** The customer's widgets in their order. */
  getWidgetList: () => HttpService.get<WidgetEntry[]>(WIDGET_LIST),

  /** All that can be added to the home screen. */
  getAvailableWidgets: () => HttpService.get<Omit<ArrangedWidget, 'type'>[]>(WIDGETS),
};
