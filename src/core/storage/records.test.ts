import { device } from '@/platform/device';
import { decrypt } from '@/platform/digests';
import { storage } from '@/platform/storage';
import { getData, mergeItems, removeValue, storeData } from './records';

jest.mock('@/platform/device', () => ({ device: { applicationName: 'App', id: async () => 'device-1' } }));
jest.mock('@/platform/storage', () => {
  const texts = new Map<string, string>();
  // Real storage answers later too. Otherwise the test wouldn't notice merges that read the record at the same time.
  const later = <Answer>(answer: () => Answer) =>
    new Promise<Answer>((resolve) => setTimeout(() => resolve(answer()), 1));
  return {
    storage: {
      get: (key: string) => later(() => texts.get(key) ?? null),
      set: (key: string, text: string) => later(() => void texts.set(key, text)),
      remove: (key: string) => later(() => void texts.delete(key)),
    },
  };
});

const stored = async (key: string) => JSON.parse((await storage.get(key)) ?? 'null') as Record<string, unknown>;

it('keeps texts of an enciphered record secret and flags readable', async () => {
  await storeData('signIn', {
    isEncrypted: true,
    nationalCode: '0012345679',
    hasPassword: true,
    nested: { note: 'plain' },
  });
  const onDisk = await stored('signIn');
  expect(onDisk).toMatchObject({ isEncrypted: true, hasPassword: true, nested: { note: 'plain' } });
  expect(await decrypt(String(onDisk.nationalCode), 'App_device-1')).toBe('0012345679');
  expect(await getData('signIn')).toMatchObject({ nationalCode: '0012345679', hasPassword: true });
});

it('loses nothing when several merges start at once', async () => {
  await storeData('signIn', { isEncrypted: true });
  await Promise.all([
    mergeItems('signIn', { accessToken: 'new' }),
    mergeItems('signIn', { hasPassword: true }),
    mergeItems('signIn', { pages: { 1: { seen: true } } }),
    mergeItems('signIn', { pages: { 1: { id: 1 }, 2: { seen: false } } }),
  ]);
  expect(await getData('signIn')).toEqual({
    isEncrypted: true,
    accessToken: 'new',
    hasPassword: true,
    pages: { 1: { seen: true, id: 1 }, 2: { seen: false } },
  });
});

it('does not bring back a record that was removed before a late merge', async () => {
  await storeData('signIn', { isEncrypted: true, refreshToken: 'old' });
  void removeValue('signIn');
  await mergeItems('signIn', { accessToken: 'late' }, (record) => record?.refreshToken === 'old');
  expect(await getData('signIn')).toBeUndefined();
});

it.each([
  ['no JSON', 'oops'],
  ['no record', '[1]'],
  [
    'a text of another device',
    JSON.stringify({
      isEncrypted: true,
      hasPassword: true,
      accessToken: 'U2FsdGVkX18BAgMEBQYHCEYcJcbD0HzyQAij9BreAAw=',
    }),
  ],
])('treats %s as absent', async (_, text) => {
  await storage.set('broken', text);
  expect(await getData('broken')).toBeUndefined();
});

it('deciphers a record once, and anew when another tab has changed it', async () => {
  await storeData('other tab', { isEncrypted: true, accessToken: 'new' });
  await storeData('signIn', { isEncrypted: true, accessToken: 'old' });
  const passphrase = jest.spyOn(device, 'id');
  await getData('signIn');
  expect(await getData('signIn')).toMatchObject({ accessToken: 'old' });
  expect(passphrase).toHaveBeenCalledTimes(1);

  await storage.set('signIn', String(await storage.get('other tab')));
  expect(await getData('signIn')).toMatchObject({ accessToken: 'new' });
});
