import type { WidgetType } from '../constants/widgets';
import type { Id } from '../types/common';
import type { ArrangedWidget, WidgetEntry } from '../types/widget';
import { pathTo, WIDGET_DATA, WIDGET_LIST, WIDGETS } from './endpoints';
import { HttpService } from './HttpService';
import type { ReadOptions } from './request';

const LIST: ReadOptions = { none: [], mayBeEmpty: true };
const TRANSACTIONS: ReadOptions = { none: { transactions: [] }, mayBeEmpty: true };

/** The types of widget that tell what the customer has. The data of the others are shown as they come. */
const HOLDINGS: { [Type in WidgetType]?: ReadOptions } = {
  app_transactions: TRANSACTIONS,
  card: { none: { cardList: [] } },
  deposit: { none: { accountList: [] } },
  digital_rial: LIST,
  ms_terminal: LIST,
  report: { none: { creditAmount: null, debitAmount: null }, mayBeEmpty: true },
  top_account: LIST,
  transaction: TRANSACTIONS,
};

/**
 * The id of a widget on the home screen is that of its entry in the customer's list, not that of the widget in the
 * catalogue.
 */
export const widgetCalls = {
  /** The customer's widgets in their order. */
  getWidgetList: () => HttpService.get<WidgetEntry[]>(WIDGET_LIST, { none: [] }),

  /** The data that a widget shows, whose fields depend on its type. */
  getWidgetData: <Data>(id: Id, type: WidgetType) =>
    HttpService.get<Data>(pathTo(WIDGET_DATA, id), (HOLDINGS[type] ?? { mayBeEmpty: true }) as ReadOptions<Data>),

  /** All that can be added to the home screen. */
  getAvailableWidgets: () => HttpService.get<Omit<ArrangedWidget, 'type'>[]>(WIDGETS, { none: [] }),
};
