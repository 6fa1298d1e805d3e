import { PERMISSION_KEYS } from '@/core/constants/permissions';
import { forgetOtherCustomer } from '@/core/endSession';
import { enterApp } from '@/core/navigation/navigation';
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
  // A keychain may refuse; the payment that needs the tag then says so.
  initBiometricTag().catch(() => undefined);
  getAdId()
    .then((adId) => updateDevice(currentDevice, adId))
    .catch(reportUnlessTold);
};

/** The password opens the app; an account without one gets it. Rejects when the customer has to stay. */
export const logIn = async (password: string, { isWanted, getFeatures }: Step) => {
  const { data, code } = await checkPassword(password);
  if (!isWanted()) return;

  // What was said of an earlier try is no longer true.
  toasts.hide();
  void keepPassword(code, password);
  await mergeSignIn({ ...tokensOf(data.token), hasPassword: true });
  forgetOtherCustomer(code);
  const record = await readSignIn();
  store.dispatch(initUserData(data, record?.fileToken));
  const widgets = store.dispatch(fetchWidgetListApi());
  // Beside the list, while the line is free: later they would stand in the way of the widgets' data.
  store.dispatch(fetchStoredSettingsData()).catch(reportUnlessTold);
  if (isAnAllowedFunction(PERMISSION_KEYS.GET_UNSEEN_FEATURES)) getFeatures();
  await widgets;
  if (!isWanted()) return;

  settleIn(code, data);
  enterApp(record?.nationalCode, { openAccountSubTypes: data.openAccountSubTypes });
};
