import { getAndroidId, getIosIdForVendorAsync } from 'expo-application';
import { brand, designName, deviceName, modelId, modelName, osVersion, platformApiLevel } from 'expo-device';
import { os } from '../os';
import type { Device } from './types';

// Phones use the same id for `id` and `uniqueId`.
const systemId = async () => {
  const id = os === 'ios' ? await getIosIdForVendorAsync() : getAndroidId();
  if (!id) throw new Error('The device does not tell its id yet.');
  return id;
};

export const device: Device = {
  // This name isn't read from the system, because Android's answer depends on the phone's language.
  applicationName: 'تاورو',
  brand: brand ?? '',
  name: deviceName ?? modelName ?? '',
  model: modelName ?? '',
  modelId: (modelId as string | null) ?? designName ?? '',
  osVersion: (os === 'android' && platformApiLevel) || (osVersion ?? ''),
  id: systemId,
  uniqueId: systemId,
};
