import { CACHE_STORAGE } from '../../constants/storageKeys';
import { newestOnly } from '../../hooks/newestOnly';
import { HttpError } from '../../net/transport';
import { widgetCalls } from '../../net/widgetCalls';
import { storeData, type Json } from '../../storage/records';
import { recordsIn } from '../../util/records';
import type { Thunk } from '../newStore';
import { getAvailableWidgets, getWidgetsData } from './actions';

/** If the request succeeded but its body can't be read, the list counts as missing. Other errors are thrown again. */
const withoutList = (error: unknown) => {
  const status = error instanceof HttpError ? error.response?.status : undefined;
  if (status === undefined || status >= 300) throw error;
  return { data: null };
};

const newest = newestOnly();

/** Loads the customer's widgets. A list that can't be read doesn't fail the sign-in: Home says that it is missing. */
export const fetchWidgetListApi = (): Thunk<Promise<void>> => (dispatch) =>
  newest(
    () => widgetCalls.getWidgetList().catch(withoutList),
    ({ data }) => {
      if (Array.isArray(data)) void storeData(CACHE_STORAGE, { widgets: data as unknown as Json });
      dispatch(getWidgetsData(data));
    },
  );

/** The widgets that can be added to the home screen. */
export const fetchAvailableWidgets = (): Thunk<Promise<void>> => async (dispatch) => {
  const { data } = await widgetCalls.getAvailableWidgets();
  dispatch(getAvailableWidgets(recordsIn(data).map(({ icon, id, title }) => ({ icon, id, title, type: 'widget' }))));
};
