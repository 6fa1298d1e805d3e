import { StackActions } from '@react-navigation/native';
import { useCallback } from 'react';
import { useCurrent } from '@/core/hooks/useCurrent';
import { useLastKnown } from '@/core/hooks/useLastKnown';
import { useReturn } from '@/core/hooks/useReturn';
import type { ScreenProps } from '@/core/navigation/routeNames';
import { DigitalRialApi } from '../api';
import { useCloseCreation } from '../create/useCreation';
import { DigitalRialWalletTemplate } from './DigitalRialWalletTemplate';

const OneWallet = ({ walletID, leave }: { walletID: string; leave: () => void }) => {
  const { data, loading, failed, reload } = useCurrent(
    useCallback(async () => (await DigitalRialApi.getDigitalRialWalletByWalletID(walletID)).data, [walletID]),
  );
  useReturn(reload);
  useCloseCreation();
  const wallet = data?.walletID ? data : undefined;
  // After a payment the sheets still need the old record while the wallet is loaded again.
  const lastRead = useLastKnown(wallet);
  return (
    <DigitalRialWalletTemplate
      wallet={lastRead}
      isCurrent={!!wallet}
      failed={!loading && (failed || !wallet)}
      reload={reload}
      leave={leave}
    />
  );
};

/** The `key` resets the page if it gets another id, so that no sheet shows one wallet and changes another. */
export const DigitalRialWallet = ({ route: { params }, navigation }: ScreenProps<'digitalRialWallet'>) => {
  /** Closes only this page, even if a notification has opened another one above it. */
  const leave = () => navigation.dispatch({ ...StackActions.pop(), target: navigation.getState().key });
  return <OneWallet key={params.walletID} walletID={params.walletID} leave={leave} />;
};
