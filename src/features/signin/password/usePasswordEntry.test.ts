import { act, renderHook } from '@testing-library/react-native';
import { showOverLock } from '@/core/toast';
import type { Credentials } from '@/platform/keychain/types';
import { keepPassword } from './keptPassword';
import { usePasswordEntry } from './usePasswordEntry';

const mockPhone = { id: '', refuses: false, entries: new Map<string, Credentials>() };
jest.mock('@/platform/device', () => ({ device: { id: async () => mockPhone.id } }));
jest.mock('@/platform/random', () => ({ randomBytes: (length: number) => new Uint8Array(length) }));
jest.mock('@/platform/keychain', () => ({
  keychain: {
    biometryType: async () => 'FaceID',
    has: async (service: string) => mockPhone.entries.has(service),
    set: async (service: string, entry: Credentials) => void mockPhone.entries.set(service, entry),
    remove: async (service: string) => void mockPhone.entries.delete(service),
    get: async (service: string) => {
      if (mockPhone.refuses) throw new Error('Cancelled.');
      return mockPhone.entries.get(service) ?? false;
    },
  },
}));
jest.mock('@/core/storage/biometricErrors', () => ({ handleErrorCode: () => undefined }));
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
  Object.assign(mockPhone, { id: 'first installation', refuses: false, entries: new Map() });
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

it('a refused prompt leaves the kept password for the next try', async () => {
  mockPhone.refuses = true;
  expect((await askOwner()).biometryType).toBe('FaceID');
  expect(showOverLock).not.toHaveBeenCalled();

  mockPhone.refuses = false;
  await askOwner();
  expect(logIn).toHaveBeenCalledWith('old password', expect.any(Function));
});
