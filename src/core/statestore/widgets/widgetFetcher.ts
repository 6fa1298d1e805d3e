import type { WidgetType } from '../../constants/widgets';
import { widgetCalls } from '../../net/widgetCalls';
import { newestOnly } from '../../hooks/newestOnly';
import type { Dispatch, RootAction, RootState, Thunk } from '../newStore';
import { shared } from '../shared';

/**
 * Loads a widget's data into the store, where other screens can change them. Does nothing if the customer lacks the
 * widget.
 */
export const widgetFetcher = <Data>(type: WidgetType, take: (data: Data) => RootAction | undefined) => {
  const newest = newestOnly();
  const load = shared(async (dispatch: Dispatch, getState: () => RootState) => {
    const id = getState().widgets.widgetId[type];
    if (id === undefined) return;
    await newest(
      () => widgetCalls.getWidgetData<Data>(id),
      ({ data }) => {
        const action = take(data);
        if (action) dispatch(action);
      },
    );
  });
  return (): Thunk<Promise<void>> => load;
};
