import { StackActions } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useCurrent } from '@/core/hooks/useCurrent';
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
  // The sheets that have paid go on with it while the wallet is read again.
  const [lastRead, setLastRead] = useState(wallet);
  if (wallet && wallet !== lastRead) setLastRead(wallet);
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

/** Opened again with another id, the page starts afresh, so that no sheet names one wallet and acts on another. */
export const DigitalRialWallet = ({ route: { params }, navigation }: ScreenProps<'digitalRialWallet'>) => {
  /** Closes this page alone, also beneath one that a notification has opened meanwhile. */
  const leave = () => navigation.dispatch({ ...StackActions.pop(), target: navigation.getState().key });
  return <OneWallet key={params.walletID} walletID={params.walletID} leave={leave} />;
};
