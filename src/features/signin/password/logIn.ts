import { PERMISSION_KEYS } from '@/core/constants/permissions';
import { reset } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { session } from '@/core/session';
import { clearOtherCustomer } from '@/core/statestore/clearCustomer';
import { fetchStoredSettingsData } from '@/core/statestore/settings/fetchStoredSettingsData';
import { store } from '@/core/statestore/store';
import { initUserData } from '@/core/statestore/user/initUserData';
import { isAnAllowedFunction } from '@/core/statestore/user/isAnAllowedFunction';
import { fetchWidgetListApi } from '@/core/statestore/widgets/fetchWidgets';
import { hasSetSensitiveInfo, setSensitiveInfo } from '@/core/storage/deviceKeys';
import { mergeSignIn, readSignIn } from '@/core/storage/signIn';
import { getAdId } from '@/core/util/device';
import { AuthApi } from '../api';
import { updateDevice } from '../device/updateDevice';
import type { LoginAnswer } from '../types';
import { keepPassword } from './keptPassword';

interface Step {
  /** Whether the step still stands: somebody else may be signing in by the time an answer comes. */
  isWanted: () => boolean;
  /** Asks for the tours that the customer hasn't seen. */
  getFeatures: () => void;
}

/** What nobody has to wait for. None of it can fail the sign-in, and the next one makes up for it. */
const settleIn = (code: string, { currentDevice }: LoginAnswer) => {
  const initBiometricTag = async () => {
    if (!(await hasSetSensitiveInfo(code))) await setSensitiveInfo(code);
  };
  const told = () => undefined;
  store.dispatch(fetchStoredSettingsData()).catch(told);
  initBiometricTag().catch(told);
  getAdId()
    .catch(() => null)
    .then((adId) => updateDevice(currentDevice, adId))
    .catch(told);
};

/** The password opens the app; an account without one gets it. Rejects when the customer has to stay. */
export const logIn = async (password: string, { isWanted, getFeatures }: Step) => {
  const { data } = await AuthApi.login({ password });
  if (!isWanted()) return;
  const code = data.nationalCode || data.foreignId || '';

  void keepPassword(code, password);
  await mergeSignIn({ ...data.token, hasPassword: true });
  store.dispatch(clearOtherCustomer(code));
  store.dispatch(initUserData(data, (await readSignIn())?.fileToken));
  await store.dispatch(fetchWidgetListApi());
  if (!isWanted()) return;

  settleIn(code, data);
  if (isAnAllowedFunction(PERMISSION_KEYS.GET_UNSEEN_FEATURES)) getFeatures();
  reset(ROUTE_NAMES.tabScreens, { openAccountSubTypes: data.openAccountSubTypes });
  session.open();
};
