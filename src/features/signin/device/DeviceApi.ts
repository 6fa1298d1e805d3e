import { noteDoubt } from '@/core/net/changes';
import { DEVICE_MINE, DEVICE_REGISTER, DEVICES, DEVICES_TERMINATE, pathTo } from '@/core/net/endpoints';
import { HttpService } from '@/core/net/HttpService';
import type { Id } from '@/core/types/common';

/** What this device tells the bank about itself. */
export interface DeviceFacts {
  appVersion: string;
  isBiometricSupported: boolean;
  /** The model's commercial name, which its owner knows. */
  model: string;
  osVersion: number | string;
  uniqueId: string;
  /** The manufacturer's code for the model. */
  uniqueModelName: string;
  /** The app store for which this build was made. */
  installmentStore?: string;
}

export interface DeviceRegistration extends DeviceFacts {
  platform: string;
  publicKey: string;
}

export interface DeviceChanges extends Partial<DeviceFacts> {
  fcmToken?: string;
  adtraceId?: string | null;
}

/** The bank's record of a device. */
export interface DeviceRecord extends Partial<DeviceFacts> {
  id: Id;
  platform?: string;
  fcmToken?: string | null;
  /** The value that was sent as `adtraceId`. */
  adId?: string | null;
  /** True for the device that sends this request. */
  current?: boolean;
  lastLoginDate?: number | string;
  ip?: string;
  enabledDate?: number | string;
}

export const DeviceApi = {
  registerDevice: (device: DeviceRegistration) => HttpService.post(DEVICE_REGISTER, device),
  updateDevice: (id: Id, changes: DeviceChanges) => HttpService.put(pathTo(DEVICES, id), changes),
  getMineDevice: () => HttpService.get<DeviceRecord[]>(DEVICE_MINE, { none: [] }),
  terminateMineDevice: (id: Id) => HttpService.delete(pathTo(DEVICES_TERMINATE, id)).catch(noteDoubt),
};
