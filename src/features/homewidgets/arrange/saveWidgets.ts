import type { Thunk } from '@/core/statestore/store';
import { getMineWidgets } from '@/core/statestore/widgets/actions';
import { fetchWidgetListApi } from '@/core/statestore/widgets/fetchWidgets';
import type { ArrangedWidget } from '@/core/types/widget';
import { WidgetsApi } from '../api';
import { keyOf } from './rows';

/** The same widgets under the ids that they have now: an earlier save may have added or removed some of them. */
const withPresentIds = (chosen: ArrangedWidget[], mine: ArrangedWidget[], catalogue: ArrangedWidget[]) => {
  const chosenKeys = chosen.map(keyOf);
  const others = [...mine.filter((entry) => !chosenKeys.includes(keyOf(entry))), ...catalogue];
  return chosen.map(
    (row) =>
      mine.find((entry) => keyOf(entry) === keyOf(row)) ?? others.find(({ title }) => title === row.title) ?? row,
  );
};

/**
 * Saves the arrangement of Home and loads it anew; resolves with false if the bank's list can't be read. After an
 * attempt that didn't end, the list is read first, so that a widget which the bank has added isn't added again.
 */
export const saveWidgets =
  (chosen: ArrangedWidget[], isRetry: boolean): Thunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    let rows = chosen;
    // A row of the catalogue among the customer's is left by such an attempt on an earlier visit.
    if (isRetry || getState().widgets.mineWidget.some(({ type }) => type === 'widget')) {
      await dispatch(fetchWidgetListApi());
      const { isListMissing, mineWidget, availableWidgets } = getState().widgets;
      if (isListMissing) return false;
      rows = withPresentIds(chosen, mineWidget, availableWidgets);
      if (rows.map(keyOf).join() === mineWidget.map(keyOf).join()) return true;
    }
    await WidgetsApi.changeMyWidgets({ changedWidgets: rows.map(({ id, type }) => ({ id, type })) });
    dispatch(getMineWidgets(rows));
    await dispatch(fetchWidgetListApi());
    return true;
  };
