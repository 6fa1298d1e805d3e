import { useCloseBeneath } from '@/core/hooks/useCloseBeneath';
import { useIsMounted } from '@/core/hooks/useIsMounted';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { navigate, returnTo } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { mayHaveBeenDone, reportUnlessTold } from '@/core/net/errors';
import { quietly } from '@/core/net/quietly';
import { refreshWidgets } from '@/core/statestore/app/actions';
import { useAppDispatch } from '@/core/statestore/store';
import { reloadUser } from '@/core/statestore/user/reloadUser';
import { showToast } from '@/core/toast';
import { DigitalRialApi } from '../api';
import type { BusinessWallet } from '../types';

const PAGES = [
  ROUTE_NAMES.digitalRialWalletTermsOfService,
  ROUTE_NAMES.terminals,
  ROUTE_NAMES.digitalRialWalletBusinessRegister,
  ROUTE_NAMES.digitalRialWalletRegister,
];

/**
 * Every page that can open after a wallet was created, or may have been, calls this. It removes the pages of the
 * creation from the stack, so that Back can't lead to a second wallet.
 */
export const useCloseCreation = () => useCloseBeneath(PAGES);

/** Opens a new wallet, and renews what it changes: Home and the customer's permissions. */
function useOpenCreated() {
  const dispatch = useAppDispatch();
  const isMounted = useIsMounted();
  return async (walletID: string) => {
    if (isMounted.current) navigate(ROUTE_NAMES.digitalRialWallet, { walletID });
    try {
      await dispatch(reloadUser());
    } finally {
      dispatch(refreshWidgets());
    }
  };
}

/** If the answer was lost, a second try could create a second wallet. So the list of existing wallets is opened. */
function useWarning(closeSheet?: () => void) {
  const dispatch = useAppDispatch();
  const isMounted = useIsMounted();
  return (error: unknown): never => {
    if (mayHaveBeenDone(error)) {
      showToast(
        'نتیجه ساخت کیف پول مشخص نیست',
        'ممکن است کیف پول ساخته شده باشد. پیش از تکرار، کیف پول‌های خود را بررسی کنید.',
      );
      closeSheet?.();
      if (isMounted.current) returnTo(ROUTE_NAMES.digitalWalletList);
      quietly(() => dispatch(reloadUser())).catch(reportUnlessTold);
    }
    throw error;
  };
}

export function usePersonalCreation() {
  const openCreated = useOpenCreated();
  const warnIfUnknown = useWarning();
  return useLockedRequest(async () => {
    const { data } = await DigitalRialApi.createDigitalRialWallet().catch(warnIfUnknown);
    if (!data?.walletID) return;
    showToast('کیف پول شما با موفقیت ساخته شد.', '', 'info');
    await openCreated(data.walletID);
  });
}

export function useBusinessCreation(closeSheet?: () => void) {
  const openCreated = useOpenCreated();
  const warnIfUnknown = useWarning(closeSheet);
  return useLockedRequest(async (body: BusinessWallet) => {
    const { data } = await DigitalRialApi.createBusinessDigitalRialWallet(body).catch(warnIfUnknown);
    showToast('موفقیت آمیز', 'کیف پول تجاری شما با موفقیت ساخته شد!', 'info');
    closeSheet?.();
    if (data?.walletID) await openCreated(data.walletID);
  });
}
