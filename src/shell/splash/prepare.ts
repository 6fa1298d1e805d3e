import { endRefusedSignIn } from '@/core/endSession';
import { ConfigApi } from '@/core/net/ConfigApi';
import { HttpError } from '@/core/net/transport';
import { APP_VERSION } from '@/core/settings';
import { setConfigValues } from '@/core/statestore/setConfigValues';
import { store } from '@/core/statestore/store';
import { getSupportedBiometryType } from '@/core/storage/keychain';
import { readSignIn } from '@/core/storage/signIn';
import { prepareNewSignIn, preparePasswordStep } from '@/features/signin';
import { network } from '@/platform/network';
import { dayOfMonth, readOptionalDate } from '../update/optionalDate';
import type { Facts } from './whereTo';

export type Problem = 'offline' | 'noAnswer' | 'noConfiguration';

const problemOf = async (error: unknown): Promise<Problem> => {
  if (!(await network.isOnline())) return 'offline';
  return error instanceof HttpError && !error.response ? 'noAnswer' : 'noConfiguration';
};

/** Loads the bank's configuration and this device's records. If that fails, resolves with the kind of problem. */
export const prepare = async (): Promise<Facts | Problem> => {
  const before = readSignIn();
  void before.then((signIn) => (signIn?.accessToken ? preparePasswordStep() : prepareNewSignIn()));
  try {
    const isBiometricSupported = String(Boolean(await getSupportedBiometryType()));
    const { data } = await ConfigApi.getConfig({ headers: { isBiometricSupported }, params: { v: APP_VERSION } });
    store.dispatch(setConfigValues(data));
    const [signIn, putOff] = await Promise.all([readSignIn(), readOptionalDate()]);
    return { today: dayOfMonth(), forceUpdate: data.forceUpdate, signIn, putOff };
  } catch (error) {
    // The configuration is for everybody. If the bank refuses it even for a renewed token, it no longer accepts the stored
    // sign-in. If the renewal was lost, the next try may succeed.
    const signIn = await readSignIn();
    const isRenewed = signIn?.accessToken && signIn.accessToken !== (await before)?.accessToken;
    if (isRenewed && error instanceof HttpError && error.response?.status === 401) await endRefusedSignIn(signIn);
    return problemOf(error);
  }
};
