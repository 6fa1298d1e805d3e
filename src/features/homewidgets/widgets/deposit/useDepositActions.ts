import { bindActions } from '@/components';
import { useFavorite } from '@/core/hooks/useFavorite';
import { useIsMounted } from '@/core/hooks/useIsMounted';
import { useLocked } from '@/core/hooks/useLocked';
import { useOwnAccount } from '@/core/hooks/useOwnAccount';
import { useAppSelector } from '@/core/statestore/store';
import type { DepositDetail } from '@/core/types/deposit';
import { copyToClipBoard } from '@/core/util/clipboard';
import { DEPOSIT_COPY_ACTIONS, DEPOSIT_MAIN_ACTIONS, DepositsApi } from '@/features/depositaccounts';

/** What the customer can do with a deposit from Home. Each action closes the popup, except sharing. */
export function useDepositActions(deposit: DepositDetail, close: () => void) {
  const websiteUrl = useAppSelector((state) => state.app.websiteUrl);
  const isMounted = useIsMounted();
  const { transferFrom, transferTo, share } = useOwnAccount(deposit);
  const { becomeFavorite, isSwitching } = useFavorite('deposit', deposit, DepositsApi.addDepositToFavorite);

  const closing = (action: () => void) => () => {
    close();
    action();
  };
  const favorite = useLocked(async () => {
    await becomeFavorite();
    // Another deposit's popup may be open by now.
    if (isMounted.current) close();
  });

  return {
    main: bindActions(
      DEPOSIT_MAIN_ACTIONS,
      { transferFrom: closing(transferFrom), transferTo: closing(transferTo), share, favorite },
      { favorite: isSwitching },
    ),
    copies: DEPOSIT_COPY_ACTIONS.map((row) => ({
      ...row,
      method: closing(() =>
        copyToClipBoard(deposit[row.value] ?? '', row.message, 'bottom', deposit.owner, websiteUrl),
      ),
    })),
  };
}
