import { noteDoubt } from '@/core/net/changes';
import { pathTo, WIDGET_META_DATA, WIDGET_MINE, WIDGET_OPTIONS, WIDGETS } from '@/core/net/endpoints';
import { HttpService } from '@/core/net/HttpService';
import { widgetCalls } from '@/core/net/widgetCalls';
import type { Id, ListPair } from '@/core/types/common';
import type { ArrangedWidget, WidgetUserConfig } from '@/core/types/widget';

export const WidgetsApi = {
  ...widgetCalls,

  /** The whole new arrangement: what is missing is removed. */
  changeMyWidgets: (body: { changedWidgets: Pick<ArrangedWidget, 'id' | 'type'>[] }) =>
    HttpService.post(WIDGET_MINE, body),

  /** Replaces what the customer has chosen for a widget. */
  changeUserConfig: (id: Id, body: { userConfig: WidgetUserConfig }) =>
    HttpService.put(pathTo(WIDGETS, id), body).catch(noteDoubt),

  /** What the customer can choose for a widget, the present choice first. */
  changeUserOptions: <Item>(id: Id) => HttpService.get<ListPair<Item>>(pathTo(WIDGET_OPTIONS, id)),

  /** The address of the page behind a widget. */
  getMetaData: (id: Id) =>
    HttpService.get<string>(pathTo(WIDGET_META_DATA, id), { responseType: 'text', mayBeEmpty: true }),
};
