import { WIDGET_SIZES, WIDGETS_TYPES } from '@/core/constants/widgets';
import type { Thunk } from '@/core/statestore/newStore';
import { setWidgetUserConfig } from '@/core/statestore/widgets/actions';
import type { Id } from '@/core/types/common';
import { WidgetsApi } from '../../api';

const TYPE = WIDGETS_TYPES.KUKNOS_WALLET;

/** Adds a wallet's key to those saved so far. The request replaces the whole list, so only one may run at a time. */
export const savePublicKey =
  (widgetID: Id, key: string): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    // The customer may have signed out meanwhile.
    const isStillTheirs = () => getState().widgets.widgetId[TYPE] === widgetID;
    const saved = getState().widgets.userConfig[TYPE]?.choice ?? [];
    if (!key || saved.includes(key) || !isStillTheirs()) return;

    const userConfig = { size: WIDGET_SIZES.small, choice: [...saved, key] };
    await WidgetsApi.changeUserConfig(widgetID, { userConfig });
    if (isStillTheirs()) dispatch(setWidgetUserConfig(TYPE, userConfig));
  };
