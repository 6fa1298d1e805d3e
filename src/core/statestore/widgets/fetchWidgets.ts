import { CACHE_STORAGE } from '../../constants/storageKeys';
import { WidgetsApi } from '../../net/WidgetsApi';
import { storeData, type Json } from '../../storage/records';
import type { Thunk } from '../newStore';
import { getAvailableWidgets, getWidgetsData } from './actions';

/** The customer's widgets. */
export const fetchWidgetListApi = (): Thunk<Promise<void>> => async (dispatch) => {
  const { data } = await WidgetsApi.getWidgetList();
  void storeData(CACHE_STORAGE, { widgets: data as unknown as Json });
  dispatch(getWidgetsData(data));
};

/** Those that can be added. */
export const fetchAvailableWidgets = (): Thunk<Promise<void>> => async (dispatch) => {
  const { data } = await WidgetsApi.getAvailableWidgets();
  dispatch(getAvailableWidgets(data.map(({ icon, id, title }) => ({ icon, id, title, type: 'widget' }))));
};
