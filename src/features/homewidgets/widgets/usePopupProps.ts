import { useEffect } from 'react';
import { bindActions, type ActionRow } from '@/components';
import { useFavorite } from '@/core/hooks/useFavorite';
import { useIsMounted } from '@/core/hooks/useIsMounted';
import { useLocked } from '@/core/hooks/useLocked';
import { useOwnAccount } from '@/core/hooks/useOwnAccount';
import { news } from '@/core/net/news';
import { useAppSelector } from '@/core/statestore/store';
import type { Card } from '@/core/types/card';
import type { Id } from '@/core/types/common';
import type { DepositDetail } from '@/core/types/deposit';
import { copyToClipBoard } from '@/core/util/clipboard';

interface Actions<Value extends string> {
  main: readonly ActionRow<'transferFrom' | 'transferTo' | 'share' | 'favorite'>[];
  copies: readonly { value: Value; message: string }[];
  /** Asks the bank to switch the star. */
  star: (id: Id) => Promise<unknown>;
  shareTitle?: string;
}

/**
 * What the popups of a card and a deposit have in common: the account's details, and its actions, each of which closes
 * the popup, except sharing.
 */
export function usePopupProps<Value extends string>(
  account: (Card | DepositDetail) & { [Name in Value]?: string },
  { main, copies, star, shareTitle }: Actions<Value>,
  close: () => void,
) {
  const websiteUrl = useAppSelector((state) => state.app.websiteUrl);
  const isMounted = useIsMounted();
  // Home beneath may have an older balance than the popup.
  useEffect(() => news.tell(), []);
  const { transferFrom, transferTo, share } = useOwnAccount(account, shareTitle);
  const { becomeFavorite, isSwitching } = useFavorite('pan' in account ? 'card' : 'deposit', account, star);

  const closing = (action: () => void) => () => {
    close();
    action();
  };
  const favorite = useLocked(async () => {
    await becomeFavorite();
    // Another popup may be open by now.
    if (isMounted.current) close();
  });

  return {
    hasDetails: true,
    balance: account.currentBalance,
    shaba: account.shaba,
    branchName: account.branch?.name,
    branchCode: account.branch?.code,
    favorite: account.favorite,
    mainActions: bindActions(
      main,
      { transferFrom: closing(transferFrom), transferTo: closing(transferTo), share, favorite },
      { favorite: isSwitching },
    ),
    secondaryAction: copies.map((row) => ({
      ...row,
      method: closing(() =>
        copyToClipBoard(account[row.value] ?? '', row.message, 'bottom', account.owner, websiteUrl),
      ),
    })),
  };
}
