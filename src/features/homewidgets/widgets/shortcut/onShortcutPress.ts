/*
 * Opens the page that belongs to a shortcut's type and logs the press under a short name.
 * Transfers between cards also set the transfer type in the store, which is why this is a thunk.
 */
import { eventNames, generatingAnalyticEvent } from '@/core/analytics';
import { CONTACT_TYPE } from '@/core/constants/transfers';
import { SHORTCUT_TYPE } from '@/core/constants/widgets';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import type { Thunk } from '@/core/statestore/store';
import { getTransferType } from '@/core/statestore/transfer/actions';

const log = (type: string) => generatingAnalyticEvent(eventNames.widgetShortcut, { type });

export const onShortcutPress =
  (type?: string): Thunk =>
  (dispatch) => {
    switch (type) {
      case SHORTCUT_TYPE.cardToCard:
        // The type is set before the transfer tab opens, so the tab finds it already in the store.
        dispatch(getTransferType(CONTACT_TYPE.card));
        navigate(ROUTE_NAMES.tabScreens, { screen: ROUTE_NAMES.tabs.transfer });
        return log('card');
      case SHORTCUT_TYPE.topUp:
        navigate(ROUTE_NAMES.topUp);
        return log('charge');
      case SHORTCUT_TYPE.bill:
        navigate(ROUTE_NAMES.bill);
        return log('bill');
      case SHORTCUT_TYPE.cheque:
        navigate(ROUTE_NAMES.cheque);
        return log('cheque');
      // An unknown or missing type only sets the transfer type to `ALL`. It opens no page and logs
      // nothing.
      default:
        dispatch(getTransferType('ALL'));
    }
  };
