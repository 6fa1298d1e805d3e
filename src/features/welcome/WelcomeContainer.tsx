/*
 * Loads the configuration into the store and hands the state of that request to `WelcomeTemplate`,
 * whose retry button runs the same load again. The lifetime of SMS codes is read back from the
 * store, not from the answer.
 */
import { useCallback } from 'react';
import { ConfigApi } from '@/core/net/ConfigApi';
import { setConfigValues } from '@/core/statestore/setConfigValues';
import { useAppDispatch, useAppSelector } from '@/core/statestore/store';
import { useLoad } from '@/core/util/useLoad';
import { WelcomeTemplate } from './WelcomeTemplate';

/** The first screen: asks the bank for its configuration and says whether it came. */
export default function WelcomeContainer() {
  const dispatch = useAppDispatch();
  const otpTtl = useAppSelector((state) => state.app.others.otpTtl);

  const load = useCallback(async () => {
    const { data } = await ConfigApi.getConfig();
    // Not reached if the request fails, so the store then keeps the values it had.
    dispatch(setConfigValues(data));
  }, [dispatch]);
  const { loading, failed, reload } = useLoad(load);

  return <WelcomeTemplate loading={loading} failed={failed} otpTtl={otpTtl} onRetry={reload} />;
}
