import { device } from '@/platform/device';
import { decrypt, encrypt } from '@/platform/digests';
import { storage } from '@/platform/storage';

export type Json = null | boolean | number | string | Json[] | { [field: string]: Json | undefined };
export type StoredRecord = { [field: string]: Json | undefined };

const isRecord = (value: unknown): value is StoredRecord =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

// The passphrase is computed whenever it is needed, and stored nowhere.
const passphrase = async () => `${device.applicationName}_${await device.id()}`;

/** Encrypts or decrypts the record's own texts; flags, numbers, lists and nested records are stored readable. */
const withTexts = async (record: StoredRecord, cipher: typeof encrypt): Promise<StoredRecord> => {
  const fields = Object.entries(record);
  if (!fields.some(([, value]) => typeof value === 'string')) return record;
  const secret = await passphrase();
  const changed = fields.map(async ([field, value]) => [
    field,
    typeof value === 'string' ? await cipher(value, secret) : value,
  ]);
  return Object.fromEntries(await Promise.all(changed)) as StoredRecord;
};

/** Nested records are merged field by field, everything else is replaced. */
const merged = (stored: StoredRecord, patch: StoredRecord): StoredRecord => {
  const result = { ...stored };
  for (const [field, value] of Object.entries(patch)) {
    const before = stored[field];
    result[field] = isRecord(before) && isRecord(value) ? merged(before, value) : value;
  }
  return result;
};

// A merge reads a record and then writes it, so calls for the same key run one after another.
const running = new Map<string, Promise<unknown>>();

const inOrder = <Result>(key: string, work: () => Promise<Result>): Promise<Result | undefined> => {
  const result = (running.get(key) ?? Promise.resolve()).then(work).catch(() => undefined);
  running.set(key, result);
  return result;
};

const recordIn = (text: string | null) => {
  const stored: unknown = JSON.parse(text ?? 'null');
  return isRecord(stored) ? stored : undefined;
};

// Every request reads the sign-in record. It is decrypted once, for as long as the stored text stays the same.
const deciphered = new Map<string, { text: string | null; record: StoredRecord }>();

const read = async (key: string) => {
  const text = await storage.get(key);
  const known = deciphered.get(key);
  if (known?.text === text) return { ...known.record };
  deciphered.delete(key);
  const stored = recordIn(text);
  if (stored?.isEncrypted !== true) return stored;
  const record = await withTexts(stored, decrypt);
  deciphered.set(key, { text, record });
  return { ...record };
};

/**
 * Records that outlive the process. No function here fails: a record that can't be read is absent, and a write that
 * fails leaves the earlier one in place.
 */
export const getData = <Stored extends object = StoredRecord>(key: string) =>
  inOrder(key, () => read(key)) as Promise<Partial<Stored> | undefined>;

/** Whether the stored record still is the one that the caller means. */
type Condition = (stored: StoredRecord | undefined) => boolean;

/** Resolves with false if the condition no longer holds or the storage fails, otherwise with true. */
const change = async (key: string, work: () => Promise<void>, onlyIf?: Condition) =>
  (await inOrder(key, async () => {
    if (onlyIf && !onlyIf(await read(key))) return false;
    deciphered.delete(key);
    await work();
    return true;
  })) ?? false;

/** With `isEncrypted: true` the record's texts are encrypted, but neither lists nor nested records. */
export const storeData = (key: string, record: StoredRecord, onlyIf?: Condition) =>
  change(
    key,
    async () =>
      storage.set(key, JSON.stringify(record.isEncrypted === true ? await withTexts(record, encrypt) : record)),
    onlyIf,
  );

/** Merges into the stored record, or makes it. Texts are always encrypted, so add them only to encrypted records. */
export const mergeItems = (key: string, patch: StoredRecord, onlyIf?: Condition) =>
  change(
    key,
    async () =>
      storage.set(key, JSON.stringify(merged(recordIn(await storage.get(key)) ?? {}, await withTexts(patch, encrypt)))),
    onlyIf,
  );

export const removeValue = (key: string, onlyIf?: Condition) => change(key, () => storage.remove(key), onlyIf);
