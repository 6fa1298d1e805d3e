import { eventEmitter, Events } from '@/core/events';
import { ConfigApi } from '@/core/net/ConfigApi';
import { DEVICE_REGISTER, LOGIN, TOKEN } from '@/core/net/endpoints';
import { HttpService } from '@/core/net/HttpService';
import { session } from '@/core/session';
import { setConfigValues } from '@/core/statestore/setConfigValues';
import { store } from '@/core/statestore/store';
import { generateKeys, getPublicKey } from '@/core/storage/deviceKeys';
import { mergeSignIn, startSignInAfresh, type Tokens } from '@/core/storage/signIn';
import { toasts } from '@/core/toast';
import { device } from '@/platform/device';
import type { Core, ReadSms } from './core.types';

declare global {
  interface Window {
    core: Core;
    readSms?: ReadSms;
  }
}

const told: string[] = [];

let markDrawn: () => void = () => undefined;
const isDrawn = new Promise<void>((resolve) => (markDrawn = resolve));
export { markDrawn };

const logIn = async (password: string) => {
  const { data } = await HttpService.post<{ token: Tokens }>(LOGIN, { password });
  await mergeSignIn(data.token);
  session.open();
};

window.core = {
  told,
  logIn,

  start: async () => {
    // The newest host gets all toasts, so this one must be added after the host of the page itself.
    await isDrawn;
    toasts.addHost({ show: ({ text1 = '' }) => told.push(text1), hide: () => undefined });
    eventEmitter.on(Events.otp, () => void window.readSms?.().then((code) => eventEmitter.emit('otpSubmitted', code)));
    store.dispatch(setConfigValues((await ConfigApi.getConfig()).data));
  },

  signIn: async ({ nationalCode, otpCode, password }) => {
    await startSignInAfresh();
    const proof = {
      clientId: 'mobile',
      grantType: 'password',
      nationalCode,
      otpCode,
      deviceUniqueId: await device.uniqueId(),
    };
    const { accessToken, refreshToken, fileToken } = (await HttpService.post<Tokens>(TOKEN, proof)).data;
    await mergeSignIn({ accessToken, refreshToken, fileToken, nationalCode });
    await generateKeys(nationalCode);
    await HttpService.post(DEVICE_REGISTER, { publicKey: await getPublicKey(nationalCode), platform: 'android' });
    await logIn(password);
  },

  call: async (method, path, body) => {
    try {
      await (method === 'put' ? HttpService.put(path, body) : HttpService[method](path));
      return 'done';
    } catch (error) {
      return String(error);
    }
  },

  hasKeys: async (nationalCode) => (await getPublicKey(nationalCode)) !== undefined,
};
