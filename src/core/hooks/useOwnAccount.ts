import { CONTACT_TYPE } from '../constants/transfers';
import { navigate } from '../navigation/navigation';
import { ROUTE_NAMES } from '../navigation/routeNames';
import { useAppDispatch, useAppSelector } from '../statestore/store';
import { getTransferFrom, getTransferTo, getTransferType } from '../statestore/transfer/actions';
import type { Card } from '../types/card';
import type { DepositDetail } from '../types/deposit';
import { formatClipBoardText } from '../util/clipboard';
import { shareText } from '../util/shareText';

const identityOf = (account: Card | DepositDetail) =>
  'pan' in account
    ? { contactType: CONTACT_TYPE.card, number: account.pan, type: CONTACT_TYPE.card }
    : {
        contactType: CONTACT_TYPE.deposit,
        number: account.accountNumber,
        title: [account.name, account.family].filter(Boolean).join(' '),
      };

// Opens the Transfer tab directly: on the way, Home or the Deposits tab would gain focus and clear the pending
// transfer.
const openTransfer = (params?: Readonly<Record<string, unknown>>) =>
  navigate(ROUTE_NAMES.tabScreens, { screen: ROUTE_NAMES.tabs.transfer, params });

/**
 * Passes one of the customer's deposits or cards to the Transfer tab, or shares its number with another app, under
 * `shareTitle`.
 */
export function useOwnAccount(account: Card | DepositDetail, shareTitle = 'شماره سپرده') {
  const dispatch = useAppDispatch();
  const avatarId = useAppSelector((state) => state.user.avatarId);
  const websiteUrl = useAppSelector((state) => state.app.websiteUrl);
  const identity = identityOf(account);
  // Makes a new object at each press, because the Transfer tab recognises a second press by that.
  const createContactObj = () => ({ ...account, ...identity, avatarId });

  return {
    transferFrom() {
      dispatch(getTransferType(identity.contactType));
      dispatch(getTransferFrom(createContactObj()));
      openTransfer();
    },
    transferTo() {
      const destination = createContactObj();
      dispatch(getTransferTo(destination));
      openTransfer({ destination });
    },
    share: () =>
      void shareText({
        title: shareTitle,
        message: formatClipBoardText(identity.number, account.owner, websiteUrl),
      }),
  };
}
