import { mayHaveBeenDone, reportUnlessTold, UnheardError } from '@/core/net/errors';
import { quietly } from '@/core/net/quietly';
import type { Thunk } from '@/core/statestore/store';
import { getMineWidgets, getWidgetsData } from '@/core/statestore/widgets/actions';
import { fetchWidgetListApi } from '@/core/statestore/widgets/fetchWidgets';
import type { ArrangedWidget } from '@/core/types/widget';
import { WidgetsApi } from '../api';
import { keyOf } from './rows';

/**
 * The same widgets with their current ids: an earlier save may have added or removed some of them, which changes their
 * ids.
 */
const withPresentIds = (chosen: ArrangedWidget[], mine: ArrangedWidget[], catalogue: ArrangedWidget[]) => {
  const chosenKeys = chosen.map(keyOf);
  const others = [...mine.filter((entry) => !chosenKeys.includes(keyOf(entry))), ...catalogue];
  return chosen.map(
    (row) =>
      mine.find((entry) => keyOf(entry) === keyOf(row)) ?? others.find(({ title }) => title === row.title) ?? row,
  );
};

/**
 * Saves the arrangement of Home and loads it again. Resolves with false if the bank's list can't be loaded. If the
 * result of an earlier attempt is unknown, the list is loaded first, so that a widget isn't added twice.
 */
export const saveWidgets =
  (chosen: ArrangedWidget[], isRetry: boolean): Thunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    let rows = chosen;
    // A row of type "widget" among the customer's own was left there by an earlier attempt whose result is unknown.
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

/**
 * For an attempt to save that the customer didn't wait for: Home must not go on showing an arrangement that may be
 * outdated.
 */
export const reloadWidgets = (): Thunk<Promise<void>> => async (dispatch) => {
  try {
    await quietly(() => dispatch(fetchWidgetListApi()));
  } catch (error) {
    reportUnlessTold(error);
    if (!(error instanceof UnheardError)) dispatch(getWidgetsData(null));
  }
};
