import { device } from '@/platform/device';
import { os } from '@/platform/os';
import { APP_VERSION, STORE } from '@/core/settings';
import { deleteDeviceKeys, generateKeys, getPublicKey } from '@/core/storage/deviceKeys';
import { getSupportedBiometryType } from '@/core/storage/keychain';
import { getDeviceInfo } from '@/core/util/device';
import { DeviceApi, type DeviceFacts } from './DeviceApi';

/** What the bank keeps about this device. */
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
    // A key that the bank may not know would be taken for a registered one at the next sign-in.
    await deleteDeviceKeys(identifier);
    throw error;
  }
};

let last: Promise<void> = Promise.resolve();

/**
 * Binds this device to the customer by a key pair of their own. Once the bank has the public key there is nothing more
 * to do, unless the pair has to be replaced. One after the other: until the bank has answered, a key proves nothing.
 */
export const registerDevice = (identifier: string, { skipIfKeyExists = true } = {}) => {
  const registration = last.catch(() => undefined).then(() => register(identifier, skipIfKeyExists));
  last = registration;
  return registration;
};
