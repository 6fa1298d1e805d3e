import { useCallback, useState } from 'react';
import { useLoad } from '@/core/hooks/useLoad';
import { useReturn } from '@/core/hooks/useReturn';
import { ROUTE_NAMES, type ScreenProps } from '@/core/navigation/routeNames';
import { DigitalRialApi } from '../api';
import { Redirect } from '../Redirect';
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

/**
 * Opening this route again replaces its parameters. Another id starts afresh, so that no sheet names one wallet and
 * acts on another; no id, as from a notification, changes nothing.
 */
export const DigitalRialWallet = ({ route, navigation }: ScreenProps<'digitalRialWallet'>) => {
  const asked = route.params?.walletID;
  const [walletID, setWalletID] = useState(asked);
  if (asked && asked !== walletID) setWalletID(asked);

  return walletID ? (
    <OneWallet key={walletID} walletID={walletID} leave={navigation.goBack} />
  ) : (
    <Redirect to={ROUTE_NAMES.digitalWalletList} />
  );
};
