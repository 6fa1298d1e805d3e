/*
 * Checks what exchangeCode sends to the bank, what it stores and what it returns. Storage, device
 * registration and the API are mocked, so the tests see the arguments passed between them. The
 * cases cover a normal sign-in, a pending check and a sheet that was closed too early.
 */
import { mergeSignIn } from '@/core/storage/signIn';
import { AuthApi } from '../api';
import { registerDevice } from '../device/registerDevice';
import type { SignInAnswer } from '../types';
import { exchangeCode } from './exchangeCode';

jest.mock('@/platform/device', () => ({ device: { uniqueId: async () => 'u1' } }));
// Only Sara's number has a key here, so the two customers cover both values of hasPublicKey.
jest.mock('@/core/storage/deviceKeys', () => ({
  getPublicKey: async (code: string) => (code === '0012345679' ? 'key' : undefined),
}));
jest.mock('@/core/storage/signIn', () => ({ mergeSignIn: jest.fn(async () => true) }));
jest.mock('../device/registerDevice', () => ({ registerDevice: jest.fn(async () => undefined) }));
jest.mock('../api', () => ({ AuthApi: { getToken: jest.fn() } }));

const sara = { identifier: '0012345679', isForeignId: false, phoneNumber: null };
const amir = { identifier: '100200300400', isForeignId: true, phoneNumber: null };
const tokens = { accessToken: 'a', refreshToken: 'r', fileToken: 'f' };

/**
 * Builds a complete answer, of which a test overrides just the fields that matter to it.
 */
const answer = (data: Partial<SignInAnswer> = {}) =>
  jest.mocked(AuthApi.getToken).mockResolvedValue({
    status: 200,
    headers: {},
    data: { ...tokens, hasPassword: true, authenticationRequired: false, ...data },
  });

beforeEach(() => jest.clearAllMocks());

// The identifier goes to the bank under one of two names, depending on isForeignId, but is stored
// as nationalCode in both cases.
it.each([
  [sara, { nationalCode: '0012345679', hasPublicKey: true }],
  [amir, { foreignId: '100200300400', hasPublicKey: false }],
])('the bank learns who signs in and whether it knows this device: %o', async (sent, told) => {
  answer();
  await exchangeCode(sent, '1234', () => true);
  expect(AuthApi.getToken).toHaveBeenCalledWith({
    clientId: 'mobile',
    deviceUniqueId: 'u1',
    grantType: 'password',
    otpCode: '1234',
    phoneNumber: null,
    ...told,
  });
  expect(mergeSignIn).toHaveBeenCalledWith({
    ...tokens,
    hasPassword: true,
    nationalCode: sent.identifier,
    phoneNumber: null,
    authenticationRequired: false,
  });
  expect(registerDevice).toHaveBeenCalledWith(sent.identifier);
});

// The answer itself says that no authentication is required; the status PENDING alone makes the
// stored flag true. The 30 minutes come back as 30 * 60 = 1800 seconds.
it('a check that is still pending keeps the next start from skipping it', async () => {
  answer({ fastAuthenticationRequestStatus: 'PENDING', approximateMinutesToUpdateStatus: 30 });
  const step = await exchangeCode(sara, '1234', () => true);
  expect(step).toMatchObject({
    isAuthenticated: false,
    fastAuthenticationRequestStatus: 'PENDING',
    approximateMinutesToUpdateStatus: 1800,
  });
  expect(mergeSignIn).toHaveBeenCalledWith(expect.objectContaining({ authenticationRequired: true }));
});

// The code has been exchanged by then, but the tokens are dropped before anything is stored or
// registered.
it('an answer that comes after the customer has closed the sheet signs nobody in', async () => {
  answer();
  expect(await exchangeCode(sara, '1234', () => false)).toBeUndefined();
  expect(mergeSignIn).not.toHaveBeenCalled();
  expect(registerDevice).not.toHaveBeenCalled();
});
