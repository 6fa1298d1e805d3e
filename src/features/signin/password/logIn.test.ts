import { enterApp } from '@/core/navigation/navigation';
import { store } from '@/core/statestore/store';
import { mergeSignIn } from '@/core/storage/signIn';
import { toasts } from '@/core/toast';
import { AuthApi } from '../api';
import { logIn } from './logIn';

jest.mock('@/core/util/device', () => ({ getAdId: async () => 'a1' }));
jest.mock('../device/updateDevice', () => ({ updateDevice: async () => undefined }));
jest.mock('@/platform/storage', () => ({ storage: { get: async () => null } }));
jest.mock('@/core/navigation/navigation', () => ({ enterApp: jest.fn() }));
jest.mock('@/core/storage/signIn', () => ({
  mergeSignIn: jest.fn(async () => true),
  readSignIn: async () => undefined,
}));
jest.mock('../api', () => ({ AuthApi: { login: jest.fn() } }));

it('an answer that comes when the customer has been led away opens nothing and leaves nothing', async () => {
  jest.mocked(AuthApi.login).mockResolvedValue({
    status: 200,
    headers: {},
    data: { nationalCode: '0012345679', token: { accessToken: 'late' } },
  });
  await logIn('tavoro1234', { isWanted: () => false, getFeatures: () => undefined });
  expect(mergeSignIn).not.toHaveBeenCalled();
  expect(store.getState().user.nationalCode).toBe('');
  expect(enterApp).not.toHaveBeenCalled();
});

it.each([[''], [null], [[]], [{}], [{ nationalCode: '0012345679' }], [{ token: { accessToken: 'a' } }]])(
  'a 200 with %j is no proof of the password, and the customer is told',
  async (data) => {
    const show = jest.spyOn(toasts, 'show').mockClear();
    jest.mocked(AuthApi.login).mockResolvedValue({ status: 200, headers: {}, data: data as never });
    await expect(logIn('wrong', { isWanted: () => true, getFeatures: () => undefined })).rejects.toThrow('lacks');
    expect(enterApp).not.toHaveBeenCalled();
    expect(show).toHaveBeenCalledTimes(1);
  },
);
