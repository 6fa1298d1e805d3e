import type { ActionItem } from '@/components';
import { FA_STRINGS } from '@/core/constants/texts';
import { CONTACT_TYPE } from '@/core/constants/transfers';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { DepositsApi } from '@/features/depositaccounts';
import { reportUnlessTold } from '@/core/net/errors';
import { getDepositFlag } from '@/core/statestore/app/actions';
import { useAppDispatch, useAppSelector } from '@/core/statestore/store';
import { getTransferFrom, getTransferTo, getTransferType } from '@/core/statestore/transfer/actions';
import type { DepositDetail } from '@/core/types/deposit';
import { copyToClipBoard, formatClipBoardText } from '@/core/util/clipboard';
import { favoriteMessage } from '@/core/util/favoriteMessage';
import { shareText } from '@/core/util/shareText';
import { useIsMounted } from '@/core/hooks/useIsMounted';
import { useLocked } from '@/core/hooks/useLocked';

const openTransfer = (params?: Readonly<Record<string, unknown>>) =>
  navigate(ROUTE_NAMES.tabScreens, { screen: ROUTE_NAMES.tabs.transfer, params });

/** What the customer can do with a deposit from the home screen. All but sharing closes the popup. */
export function useDepositActions(deposit: DepositDetail, close: () => void) {
  const dispatch = useAppDispatch();
  const avatarId = useAppSelector((state) => state.user.avatarId);
  const websiteUrl = useAppSelector((state) => state.app.websiteUrl);
  const isMounted = useIsMounted();

  const { accountNumber, owner, shaba } = deposit;
  const contact = {
    ...deposit,
    avatarId,
    number: accountNumber,
    contactType: CONTACT_TYPE.deposit,
    title: [deposit.name, deposit.family].filter(Boolean).join(' '),
  };

  const withdraw = () => {
    close();
    dispatch(getTransferType(CONTACT_TYPE.deposit));
    dispatch(getTransferFrom(contact));
    openTransfer();
  };
  const payIn = () => {
    close();
    dispatch(getTransferTo(contact));
    openTransfer({ destination: contact });
  };
  const changeFavorite = useLocked(async () => {
    try {
      await DepositsApi.addDepositToFavorite(deposit.id);
      favoriteMessage(!!deposit.favorite, 'deposit');
      dispatch(getDepositFlag());
    } catch (error) {
      reportUnlessTold(error);
    }
    // By now another deposit's popup may be open.
    if (isMounted.current) close();
  });
  const copy = (number: string, message: string) => {
    close();
    copyToClipBoard(number, message, 'bottom', owner, websiteUrl);
  };

  const main: ActionItem<[string]>[] = [
    { title: FA_STRINGS.app.transferFrom, icon: 'ArrowDown', value: 'deposit', method: withdraw },
    { title: FA_STRINGS.app.transferTo, icon: 'ArrowUp', value: 'deposit', method: payIn },
    {
      title: 'اشتراک گذاری',
      icon: 'Share',
      method: () =>
        void shareText({ title: 'شماره سپرده', message: formatClipBoardText(accountNumber, owner, websiteUrl) }),
    },
    { title: 'منتخب', icon: 'Star', toggleIcon: 'StarFill', toggleValue: 'favorite', method: changeFavorite },
  ];
  const copies: ActionItem<[string, string | undefined, string | undefined]>[] = [
    { title: 'کپی شماره شبا', icon: 'IR', value: 'shaba', method: () => copy(shaba ?? '', 'شماره شبا کپی شد.') },
    {
      title: 'کپی شماره سپرده',
      icon: 'CopyDeposit',
      value: 'accountNumber',
      method: () => copy(accountNumber, 'شماره سپرده کپی شد.'),
    },
  ];
  return { main, copies };
}
