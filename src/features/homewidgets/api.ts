import { noteDoubt } from '@/core/net/changes';
import { pathTo, WIDGET_META_DATA, WIDGET_MINE, WIDGET_OPTIONS, WIDGETS } from '@/core/net/endpoints';
import { HttpService } from '@/core/net/HttpService';
import { widgetCalls } from '@/core/net/widgetCalls';
import type { Id, ListPair } from '@/core/types/common';
import type { ArrangedWidget, WidgetUserConfig } from '@/core/types/widget';
import { EMPTY_PAIR } from '@/core/util/records';

export const WidgetsApi = {
  ...widgetCalls,

  /** Sends the whole arrangement: a widget that is missing in it is removed. */
  changeMyWidgets: (body: { changedWidgets: Pick<ArrangedWidget, 'id' | 'type'>[] }) =>
    HttpService.post(WIDGET_MINE, body),

  /** Replaces what the customer has chosen for a widget. */
  changeUserConfig: (id: Id, body: { userConfig: WidgetUserConfig }) =>
    HttpService.put(pathTo(WIDGETS, id), body).catch(noteDoubt),

  /** What the customer can choose for a widget, with the current choice first. */
  changeUserOptions: <Item>(id: Id) =>
    HttpService.get<ListPair<Item>>(pathTo(WIDGET_OPTIONS, id), { none: EMPTY_PAIR }),

  /** The address of the web page that a widget opens. */
  getMetaData: (id: Id) => HttpService.get<string>(pathTo(WIDGET_META_DATA, id), { responseType: 'text', none: '' }),
};
