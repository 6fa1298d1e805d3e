/*
 * Keeps pairs of username and password in the system's keychain, with the service name as the
 * library's server name. `set` decides whether an entry is guarded, and `get` hands over the texts
 * of the prompt that a guarded one needs.
 */
import {
  ACCESS_CONTROL,
  ACCESSIBLE,
  getInternetCredentials,
  getSupportedBiometryType,
  hasInternetCredentials,
  resetInternetCredentials,
  setInternetCredentials,
  STORAGE_TYPE,
} from 'react-native-keychain';
import { appState } from '../appstate';
import type { Keychain } from './types';

const GUARD = {
  accessControl: ACCESS_CONTROL.BIOMETRY_ANY_OR_DEVICE_PASSCODE,
  accessible: ACCESSIBLE.WHEN_UNLOCKED,
  // Android's other storage types with a biometric check also prompt when an entry is written.
  storage: STORAGE_TYPE.RSA,
};

export const keychain: Keychain = {
  set: async (service, { username, password }, { guarded }) => {
    // The library can also report a failure by resolving with false, which a caller would
    // otherwise take for a stored entry.
    if (!(await setInternetCredentials(service, username, password, guarded ? { ...GUARD } : {}))) {
      throw new Error('The keychain did not take the entry.');
    }
  },
  get: async (service, prompt) => {
    // A call without a prompt goes on in the background too. The message has the "code: …, msg: …"
    // form that callers expect from a failed prompt.
    if (prompt && appState.current() === 'background') throw new Error('code: 5, msg: The app is not in sight.');
    const found = await getInternetCredentials(service, prompt && { authenticationPrompt: prompt });
    return found && { username: found.username, password: found.password };
  },
  has: (service) => hasInternetCredentials({ server: service }),
  remove: (service) => resetInternetCredentials({ server: service }),
  biometryType: () => getSupportedBiometryType(),
};
