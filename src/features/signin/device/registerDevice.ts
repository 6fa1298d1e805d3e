import { device } from '@/platform/device';
import { os } from '@/platform/os';
import { APP_VERSION, STORE } from '@/core/settings';
import { deleteDeviceKeys, generateKeys, getPublicKey } from '@/core/storage/deviceKeys';
import { getSupportedBiometryType } from '@/core/storage/keychain';
import { getDeviceInfo } from '@/core/util/device';
import { DeviceApi, type DeviceFacts } from './DeviceApi';

/** The details that the bank stores about this device. */
export const createDeviceInfo = async (): Promise<DeviceFacts> => {
  const { phoneModel, osVersion } = getDeviceInfo();
  return {
    appVersion: APP_VERSION,
    isBiometricSupported: Boolean(await getSupportedBiometryType()),
    model: phoneModel,
    osVersion,
    uniqueId: await device.uniqueId(),
    uniqueModelName: device.modelId,
  };
};

const register = async (identifier: string, skipIfKeyExists: boolean) => {
  if (skipIfKeyExists && (await getPublicKey(identifier))) return;
  try {
    await generateKeys(identifier);
    const publicKey = await getPublicKey(identifier);
    if (!publicKey) throw new Error('The device did not keep its key.');
    await DeviceApi.registerDevice({
      ...(await createDeviceInfo()),
      platform: os,
      publicKey,
      installmentStore: os === 'android' ? STORE : undefined,
    });
  } catch (error) {
    // The bank may not know this key, but at the next sign-in the app would take it for a registered one.
    await deleteDeviceKeys(identifier);
    throw error;
  }
};

let last: Promise<void> = Promise.resolve();

/**
 * Registers this device for the customer with a new key pair. If there is a key pair already, nothing is sent, unless
 * it has to be replaced. Calls run one after another: until the bank has answered, an existing key doesn't mean that
 * the device is registered.
 */
export const registerDevice = (identifier: string, { skipIfKeyExists = true } = {}) => {
  const registration = last.catch(() => undefined).then(() => register(identifier, skipIfKeyExists));
  last = registration;
  return registration;
};
