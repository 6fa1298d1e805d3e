import { act, renderHook } from '@testing-library/react-native';
import { showOverLock } from '@/core/toast';
import type { Credentials } from '@/platform/keychain/types';
import { keepPassword } from './keptPassword';
import { usePasswordEntry } from './usePasswordEntry';

const mockPhone = { id: '', error: '', entries: new Map<string, Credentials>() };
jest.mock('@/platform/device', () => ({ device: { id: async () => mockPhone.id } }));
jest.mock('@/platform/os', () => ({ os: 'android' }));
jest.mock('@/platform/random', () => ({ randomBytes: (length: number) => new Uint8Array(length) }));
jest.mock('@/platform/keychain', () => ({
  keychain: {
    biometryType: async () => 'FaceID',
    has: async (service: string) => mockPhone.entries.has(service),
    set: async (service: string, entry: Credentials) => void mockPhone.entries.set(service, entry),
    remove: async (service: string) => void mockPhone.entries.delete(service),
    get: async (service: string) => {
      if (mockPhone.error) throw new Error(mockPhone.error);
      return mockPhone.entries.get(service) ?? false;
    },
  },
}));
jest.mock('@/core/storage/signIn', () => ({ readSignIn: async () => ({ nationalCode: '0012345679' }) }));
jest.mock('@/core/toast', () => ({ showOverLock: jest.fn() }));

const logIn = jest.fn(async () => undefined);

const askOwner = async () => {
  const { result } = renderHook(() => usePasswordEntry({ logIn }));
  await act(async () => result.current.getPasswordByBiometric());
  return result.current;
};

beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  Object.assign(mockPhone, { id: 'first installation', error: '', entries: new Map() });
  await keepPassword('0012345679', 'old password');
});

it('a kept password that a reinstall has made unreadable gives way to the next one that is typed', async () => {
  mockPhone.id = 'second installation';
  expect((await askOwner()).biometryType).toBeUndefined();
  expect(logIn).not.toHaveBeenCalled();
  expect(showOverLock).toHaveBeenCalledTimes(1);

  await keepPassword('0012345679', 'typed password');
  await askOwner();
  expect(logIn).toHaveBeenCalledWith('typed password', expect.any(Function));
});

it.each([
  ['has refused the prompt', 'code: 13, msg: Cancelled'],
  ['has left the app', 'code: 5, msg: Fingerprint operation cancelled.'],
])('the kept password stays for the next try when the customer %s', async (_, error) => {
  mockPhone.error = error;
  expect((await askOwner()).biometryType).toBe('FaceID');
  expect(showOverLock).not.toHaveBeenCalled();

  mockPhone.error = '';
  await askOwner();
  expect(logIn).toHaveBeenCalledWith('old password', expect.any(Function));
});

it('a kept password whose key Android has destroyed is removed, and the customer asked to type', async () => {
  mockPhone.error = 'Wrapped error: Key permanently invalidated';
  expect((await askOwner()).biometryType).toBeUndefined();
  expect(jest.mocked(showOverLock).mock.calls).toEqual([[expect.any(String), expect.any(String), 'info']]);
  expect(mockPhone.entries.size).toBe(0);
});

it('a kept password is never in the field, which can show it', async () => {
  const shown: string[] = [];
  const { result } = renderHook(() => {
    const entry = usePasswordEntry({ logIn });
    shown.push(entry.value);
    return entry;
  });
  act(() => result.current.onChangeText('a'));
  await act(async () => result.current.getPasswordByBiometric());
  expect(logIn).toHaveBeenCalledWith('old password', expect.any(Function));
  expect([...new Set(shown)]).toEqual(['', 'a']);
});
