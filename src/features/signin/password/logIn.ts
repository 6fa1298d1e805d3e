import { PERMISSION_KEYS } from '@/core/constants/permissions';
import { endUnlessStored, forgetOtherCustomer } from '@/core/endSession';
import { enterApp } from '@/core/navigation/navigation';
import { announcements } from '@/core/net/announcements';
import { reportUnlessTold } from '@/core/net/errors';
import { tokensOf } from '@/core/net/tokens';
import { fetchStoredSettingsData } from '@/core/statestore/settings/fetchStoredSettingsData';
import { store } from '@/core/statestore/store';
import { initUserData } from '@/core/statestore/user/initUserData';
import { isAnAllowedFunction } from '@/core/statestore/user/isAnAllowedFunction';
import { fetchWidgetListApi } from '@/core/statestore/widgets/fetchWidgets';
import { hasSetSensitiveInfo, setSensitiveInfo } from '@/core/storage/deviceKeys';
import { mergeSignIn, readSignIn } from '@/core/storage/signIn';
import { toasts } from '@/core/toast';
import { getAdId } from '@/core/util/device';
import { updateDevice } from '../device/updateDevice';
import type { LoginAnswer } from '../types';
import { checkPassword } from './checkPassword';
import { keepPassword } from './keptPassword';

interface Step {
  /** Whether the answer is still needed: by the time it comes, somebody else may be signing in. */
  isWanted: () => boolean;
  /** Loads the tours that the customer hasn't seen yet. */
  getFeatures: () => void;
}

/**
 * Work that runs in the background after the sign-in. If it fails, the sign-in still succeeds, and the next one tries
 * again.
 */
const settleIn = (code: string, { currentDevice }: LoginAnswer) => {
  const initBiometricTag = async () => {
    if (!(await hasSetSensitiveInfo(code))) await setSensitiveInfo(code);
  };
  // The keychain may refuse. A payment that needs this record then says so.
  initBiometricTag().catch(() => undefined);
  getAdId()
    .then((adId) => updateDevice(currentDevice, adId))
    .catch(reportUnlessTold);
};

/** Signs in with the password, or sets it if the account has none. Rejects if that has failed. */
export const logIn = async (password: string, { isWanted, getFeatures }: Step) => {
  const { data, code } = await checkPassword(password);
  if (!isWanted()) return;
  // Somebody else may have signed in on another browser tab meanwhile. That tab must not get this customer's tokens.
  if (endUnlessStored(await readSignIn())) return;

  // Errors of earlier attempts no longer apply.
  toasts.hide();
  void keepPassword(code, password);
  await mergeSignIn({ ...tokensOf(data.token), hasPassword: true });
  forgetOtherCustomer(code);
  const record = await readSignIn();
  store.dispatch(initUserData(data, record?.fileToken));
  const widgets = store.dispatch(fetchWidgetListApi());
  // Loaded together with the list of widgets, while there are few other requests. Later they would delay the widgets'
  // data.
  announcements.askEarly();
  store.dispatch(fetchStoredSettingsData()).catch(reportUnlessTold);
  if (isAnAllowedFunction(PERMISSION_KEYS.GET_UNSEEN_FEATURES)) getFeatures();
  await widgets;
  if (!isWanted()) return;

  settleIn(code, data);
  enterApp(record?.nationalCode, { openAccountSubTypes: data.openAccountSubTypes });
};
