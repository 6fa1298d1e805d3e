import { mayHaveBeenDone, reportUnlessTold, UnheardError } from '@/core/net/errors';
import { quietly } from '@/core/net/quietly';
import type { Thunk } from '@/core/statestore/store';
import { getMineWidgets, getWidgetsData } from '@/core/statestore/widgets/actions';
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
    try {
      await WidgetsApi.changeMyWidgets({ changedWidgets: rows.map(({ id, type }) => ({ id, type })) });
    } catch (error) {
      if (mayHaveBeenDone(error)) dispatch(getMineWidgets(rows));
      throw error;
    }
    dispatch(getMineWidgets(rows));
    await dispatch(fetchWidgetListApi());
    return true;
  };

/** After an attempt that the customer has left without its end. Home doesn't go on showing an arrangement that may be gone. */
export const reloadWidgets = (): Thunk<Promise<void>> => async (dispatch) => {
  try {
    await quietly(() => dispatch(fetchWidgetListApi()));
  } catch (error) {
    reportUnlessTold(error);
    if (!(error instanceof UnheardError)) dispatch(getWidgetsData(null));
  }
};
