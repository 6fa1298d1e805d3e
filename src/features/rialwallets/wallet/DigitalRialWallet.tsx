import { useCallback } from 'react';
import { useLoad } from '@/core/hooks/useLoad';
import { useReturn } from '@/core/hooks/useReturn';
import type { ScreenProps } from '@/core/navigation/routeNames';
import { DigitalRialApi } from '../api';
import { DigitalRialWalletTemplate } from './DigitalRialWalletTemplate';

const OneWallet = ({ walletID, leave }: { walletID: string; leave: () => void }) => {
  const { data, loading, failed, reload } = useLoad(
    useCallback(async () => (await DigitalRialApi.getDigitalRialWalletByWalletID(walletID)).data, [walletID]),
  );
  useReturn(reload);
  const wallet = data?.walletID ? data : undefined;
  return (
    <DigitalRialWalletTemplate wallet={wallet} failed={!loading && (failed || !wallet)} reload={reload} leave={leave} />
  );
};

/** Opened again with another id, the page starts afresh, so that no sheet names one wallet and acts on another. */
export const DigitalRialWallet = ({ route: { params }, navigation }: ScreenProps<'digitalRialWallet'>) => (
  <OneWallet key={params.walletID} walletID={params.walletID} leave={navigation.goBack} />
);
