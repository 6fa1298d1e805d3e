import { createPublicKey, verify, type KeyObject } from 'node:crypto';
import type { Platform } from './configuration';
import { perCustomer } from './customers';

export type Device = {
  id: number;
  uniqueId: string;
  publicKey: KeyObject;
  platform: Platform;
  ip: string;
  enabledDate: number;
  lastLoginDate: number;
  /** What the app has sent about the device, such as its model and its version. */
  facts: Record<string, unknown>;
};

export const devicesOf = perCustomer<Device[]>(() => []);

/** Phones send their keys as PEM or as plain Base64, and in one of two formats. */
export function readPublicKey(text: string): KeyObject | undefined {
  const key = Buffer.from(text.replace(/-----[^-]+-----/g, ''), 'base64');
  for (const type of ['spki', 'pkcs1'] as const) {
    try {
      return createPublicKey({ key, format: 'der', type });
    } catch {
      // The key isn't in this format, so the next one is tried.
    }
  }
  return undefined;
}

/** Works for RSA and EC keys, because the key itself determines the kind of signature. */
export const isSignedBy = (device: Device, message: string, signature: string) =>
  verify('sha256', Buffer.from(message), device.publicKey, Buffer.from(signature, 'base64'));

/** The device as the app gets it. */
export const deviceRecord = (
  { id, uniqueId, platform, ip, enabledDate, lastLoginDate, facts }: Device,
  current: boolean,
) => ({
  ...facts,
  id,
  uniqueId,
  platform,
  ip,
  enabledDate,
  lastLoginDate,
  current,
});
