import { device } from '@/platform/device';
import { decrypt, encrypt } from '@/platform/digests';
import { storage } from '@/platform/storage';

export type Json = null | boolean | number | string | Json[] | { [field: string]: Json | undefined };
export type Record = { [field: string]: Json | undefined };

const isRecord = (value: unknown): value is Record => typeof value === 'object' && value !== null && !Array.isArray(value);

// Built anew each time and kept nowhere.
const passphrase = async () => `${device.applicationName}_${await device.id()}`;

/** Every text at the top of the record, as `cipher` makes it; flags, numbers, lists and nested records stay readable. */
const withTexts = async (record: Record, cipher: typeof encrypt): Promise<Record> => {
  const fields = Object.entries(record);
  if (!fields.some(([, value]) => typeof value === 'string')) return record;
  const secret = await passphrase();
  const changed = fields.map(async ([field, value]) => [field, typeof value === 'string' ? await cipher(value, secret) : value]);
  return Object.fromEntries(await Promise.all(changed)) as Record;
};

/** Nested records are merged field by field, everything else is replaced. */
const merged = (stored: Record, patch: Record): Record => {
  const result = { ...stored };
  for (const [field, value] of Object.entries(patch)) {
    const before = stored[field];
    result[field] = isRecord(before) && isRecord(value) ? merged(before, value) : value;
  }
  return result;
};

// A merge reads, changes and writes. What is asked of one key is therefore done in the order of asking.
const running = new Map<string, Promise<unknown>>();

const inOrder = <Result>(key: string, work: () => Promise<Result>): Promise<Result | undefined> => {
  const result = (running.get(key) ?? Promise.resolve()).then(work).catch(() => undefined);
  running.set(key, result);
  return result;
};

const readStored = async (key: string) => {
  const stored: unknown = JSON.parse((await storage.get(key)) ?? 'null');
  return isRecord(stored) ? stored : undefined;
};

const read = async (key: string) => {
  const stored = await readStored(key);
  return stored?.isEncrypted === true ? withTexts(stored, decrypt) : stored;
};

/**
 * Records that outlive the process. No function here fails: a record that can't be read is absent, and a write that
 * fails leaves the earlier one in place.
 */
export const getData = <Stored extends object = Record>(key: string) =>
  inOrder(key, () => read(key)) as Promise<Partial<Stored> | undefined>;

export const storeData = (key: string, record: Record) =>
  inOrder(key, async () => storage.set(key, JSON.stringify(record.isEncrypted === true ? await withTexts(record, encrypt) : record)));

/**
 * Merges into the stored record, or makes it. Texts are always enciphered, so they go only into enciphered records.
 * With `onlyIf` the merge happens only while the stored record still is the one that the caller means.
 */
export const mergeItems = (key: string, patch: Record, onlyIf: (stored: Record | undefined) => boolean = () => true) =>
  inOrder(key, async () => {
    if (!onlyIf(await read(key))) return;
    await storage.set(key, JSON.stringify(merged((await readStored(key)) ?? {}, await withTexts(patch, encrypt))));
  });

export const removeValue = (key: string) => inOrder(key, () => storage.remove(key));
