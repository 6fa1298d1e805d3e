import { WIDGET_SIZES, WIDGETS_TYPES } from '@/core/constants/widgets';
import { mayHaveBeenDone } from '@/core/net/errors';
import type { Thunk } from '@/core/statestore/newStore';
import { setWidgetUserConfig } from '@/core/statestore/widgets/actions';
import type { Id } from '@/core/types/common';
import type { WidgetUserConfig } from '@/core/types/widget';
import { WidgetsApi } from '../../api';

const TYPE = WIDGETS_TYPES.KUKNOS_WALLET;

/** Saved lists for which the answer was lost, so that the bank may or may not have them. */
const inDoubt = new WeakSet<WidgetUserConfig>();

/** Adds a wallet's key to those saved so far. The request replaces the whole list, so only one may run at a time. */
export const savePublicKey =
  (widgetID: Id, key: string): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    // The customer may have signed out meanwhile.
    const isStillTheirs = () => getState().widgets.widgetId[TYPE] === widgetID;
    const saved = getState().widgets.userConfig[TYPE] ?? {};
    const keys = saved.choice ?? [];
    if (!key || !isStillTheirs() || (keys.includes(key) && !inDoubt.has(saved))) return;

    const userConfig = { size: WIDGET_SIZES.small, choice: [...new Set([...keys, key])] };
    const keep = () => isStillTheirs() && dispatch(setWidgetUserConfig(TYPE, userConfig));
    try {
      await WidgetsApi.changeUserConfig(widgetID, { userConfig });
    } catch (error) {
      // The bank may have this key, and the next request must not remove it.
      if (mayHaveBeenDone(error) && keep()) inDoubt.add(userConfig);
      throw error;
    }
    keep();
  };
