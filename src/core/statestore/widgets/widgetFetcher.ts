import type { WidgetType } from '../../constants/widgets';
import { widgetCalls } from '../../net/widgetCalls';
import { newestOnly } from '../../hooks/newestOnly';
import type { RootAction, Thunk } from '../newStore';

/**
 * Loads a widget's data into the store, where other screens can change them. Does nothing if the customer lacks the
 * widget.
 */
export const widgetFetcher = <Data>(type: WidgetType, take: (data: Data) => RootAction) => {
  const newest = newestOnly();
  return (): Thunk<Promise<void>> => async (dispatch, getState) => {
    const id = getState().widgets.widgetId[type];
    if (id === undefined) return;
    await newest(
      () => widgetCalls.getWidgetData<Data>(id),
      ({ data }) => dispatch(take(data ?? ({} as Data))),
    );
  };
};
