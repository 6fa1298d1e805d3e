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
  /** What the app tells about the device; the bank keeps it as it comes. */
  facts: Record<string, unknown>;
};

export const devicesOf = perCustomer<Device[]>(() => []);

/** Phones write their keys as PEM or as bare Base64, in either of two forms. */
export function readPublicKey(text: string): KeyObject | undefined {
  const key = Buffer.from(text.replace(/-----[^-]+-----/g, ''), 'base64');
  for (const type of ['spki', 'pkcs1'] as const) {
    try {
      return createPublicKey({ key, format: 'der', type });
    } catch {
      // The other form, then.
    }
  }
  return undefined;
}

/** RSA and EC alike: the key itself says how its signatures are made. */
export const isSignedBy = (device: Device, message: string, signature: string) =>
  verify('sha256', Buffer.from(message), device.publicKey, Buffer.from(signature, 'base64'));

/** The device as the app knows it. */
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
