import type { Id, ListPair } from '../types/common';
import type { ArrangedWidget, WidgetEntry, WidgetUserConfig } from '../types/widget';
import { pathTo, WIDGET_DATA, WIDGET_LIST, WIDGET_META_DATA, WIDGET_MINE, WIDGET_OPTIONS, WIDGETS } from './endpoints';
import { HttpService } from './HttpService';

/** Widgets of the customer go by the id of their entry, those of the catalogue by their own. */
export const WidgetsApi = {
  /** The customer's widgets in their order. */
  getWidgetList: () => HttpService.get<WidgetEntry[]>(WIDGET_LIST),

  /** What a widget shows. Each type has a record of its own. */
  getWidgetData: <Data>(id: Id) => HttpService.get<Data>(pathTo(WIDGET_DATA, id)),

  /** All that can be added to the home screen. */
  getAvailableWidgets: () => HttpService.get<Omit<ArrangedWidget, 'type'>[]>(WIDGETS),

  /** The whole new arrangement: what is missing is removed. */
  changeMyWidgets: (body: { changedWidgets: Pick<ArrangedWidget, 'id' | 'type'>[] }) =>
    HttpService.post(WIDGET_MINE, body),

  /** Replaces what the customer has chosen for a widget. */
  changeUserConfig: (id: Id, body: { userConfig: WidgetUserConfig }) => HttpService.put(pathTo(WIDGETS, id), body),

  /** What the customer can choose for a widget, the present choice first. */
  changeUserOptions: <Item>(id: Id) => HttpService.get<ListPair<Item>>(pathTo(WIDGET_OPTIONS, id)),

  /** The address of the page behind a widget. */
  getMetaData: (id: Id) => HttpService.get<string>(pathTo(WIDGET_META_DATA, id)),
};
