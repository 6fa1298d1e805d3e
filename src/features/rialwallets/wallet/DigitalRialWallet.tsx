import { useCallback } from 'react';
import { useCloseBeneath } from '@/core/hooks/useCloseBeneath';
import { useLoad } from '@/core/hooks/useLoad';
import { useReturn } from '@/core/hooks/useReturn';
import { ROUTE_NAMES, type ScreenProps } from '@/core/navigation/routeNames';
import { DigitalRialApi } from '../api';
import { DigitalRialWalletTemplate } from './DigitalRialWalletTemplate';

const CREATION_PAGES = [
  ROUTE_NAMES.digitalRialWalletTermsOfService,
  ROUTE_NAMES.terminals,
  ROUTE_NAMES.digitalRialWalletBusinessRegister,
  ROUTE_NAMES.digitalRialWalletRegister,
];

const OneWallet = ({ walletID, leave }: { walletID: string; leave: () => void }) => {
  const { data, loading, failed, reload } = useLoad(
    useCallback(async () => (await DigitalRialApi.getDigitalRialWalletByWalletID(walletID)).data, [walletID]),
  );
  useReturn(reload);
  useCloseBeneath(CREATION_PAGES);
  const wallet = data?.walletID ? data : undefined;
  return (
    <DigitalRialWalletTemplate wallet={wallet} failed={!loading && (failed || !wallet)} reload={reload} leave={leave} />
  );
};

/** Opened again with another id, the page starts afresh, so that no sheet names one wallet and acts on another. */
export const DigitalRialWallet = ({ route: { params }, navigation }: ScreenProps<'digitalRialWallet'>) => (
  <OneWallet key={params.walletID} walletID={params.walletID} leave={navigation.goBack} />
);
