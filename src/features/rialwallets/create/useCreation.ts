import { useCloseBeneath } from '@/core/hooks/useCloseBeneath';
import { useIsMounted } from '@/core/hooks/useIsMounted';
import { navigate, returnTo } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { reportUnlessTold } from '@/core/net/errors';
import type { MoneyOrder } from '@/core/net/moneyOrder';
import { quietly } from '@/core/net/quietly';
import { sendMoney } from '@/core/net/sendMoney';
import { refreshWidgets } from '@/core/statestore/app/actions';
import { useAppDispatch } from '@/core/statestore/store';
import { reloadUser } from '@/core/statestore/user/reloadUser';
import { showToast } from '@/core/toast';
import { DigitalRialApi } from '../api';
import type { BusinessWallet, CreatedWallet } from '../types';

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

const HOW_TO_CHECK =
  'ممکن است کیف پول ساخته شده باشد. لطفا قبل از تکرار، کیف پول‌های خود را در «ریال دیجیتال» بررسی کنید.';

/**
 * Creates a wallet, shows the message `done` and opens it. If nobody knows whether it was made, the list of wallets
 * opens: a second try could make a second one.
 */
function useCreation(closeSheet?: () => void) {
  const dispatch = useAppDispatch();
  const isMounted = useIsMounted();

  /** A wallet changes Home and the customer's permissions. */
  const renew = async () => {
    await quietly(() => dispatch(reloadUser())).catch(reportUnlessTold);
    dispatch(refreshWidgets());
  };

  return (order: MoneyOrder<CreatedWallet>, ...done: [title: string, text: string]) =>
    sendMoney(order, {
      howToCheck: HOW_TO_CHECK,
      onAnswered: ({ walletID }) => {
        showToast(...done, 'info');
        closeSheet?.();
        navigate(ROUTE_NAMES.digitalRialWallet, { walletID });
        void renew();
      },
      onUnknown: () => {
        closeSheet?.();
        // After a long absence the form is closed already.
        if (isMounted.current) returnTo(ROUTE_NAMES.digitalWalletList);
        void renew();
      },
    });
}

export function usePersonalCreation() {
  const create = useCreation();
  return () => create(DigitalRialApi.createDigitalRialWallet(), 'کیف پول شما با موفقیت ساخته شد.', '');
}

export function useBusinessCreation(closeSheet?: () => void) {
  const create = useCreation(closeSheet);
  return (body: BusinessWallet) =>
    create(
      DigitalRialApi.createBusinessDigitalRialWallet(body),
      'موفقیت آمیز',
      'کیف پول تجاری شما با موفقیت ساخته شد!',
    );
}
