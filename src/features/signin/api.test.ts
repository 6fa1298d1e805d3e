/*
 * Checks which bodies of a successful HTTP answer the sign-in calls accept. Both HTTP methods are
 * mocked to return status 200, so a rejection can come only from the check of the body.
 */
import { HttpService } from '@/core/net/HttpService';
import { HttpError } from '@/core/net/transport';
import { showToast } from '@/core/toast';
import { AuthApi, type TokenRequest } from './api';

jest.mock('@/core/net/HttpService', () => ({ HttpService: { get: jest.fn(), post: jest.fn() } }));
jest.mock('@/platform/storage', () => ({}));
jest.mock('@/platform/keychain', () => ({}));
jest.mock('@/core/toast', () => ({ showToast: jest.fn() }));

const CALLS = {
  tokens: () => AuthApi.getToken({} as TokenRequest),
  comparison: () => AuthApi.compareLiveVideo(new FormData()),
  'branch request': AuthApi.authenticationPersonal,
  'branch verdict': AuthApi.inquiryPersonal,
};

const answer = (data: unknown) => {
  for (const method of [HttpService.get, HttpService.post])
    jest.mocked(method).mockResolvedValue({ status: 200, headers: {}, data });
};

// Clears the recorded calls, so that the exact list of toasts below starts empty for each case.
beforeEach(() => jest.clearAllMocks());

describe.each(Object.entries(CALLS))('as %s', (_, call) => {
  // Each row wraps its argument once more: [[null]] passes the list [null], whose first entry has
  // no status.
  it.each([[''], [null], [{}], [[null]], [[{}]]])('%j is a fault of the server, and told', async (data) => {
    answer(data);
    await expect(call()).rejects.toBeInstanceOf(HttpError);
    expect(jest.mocked(showToast).mock.calls).toEqual([['خطا سمت سرور', expect.any(String)]]);
  });
});

// A negative or empty answer is still valid: false is a boolean, and an empty list has no entry to
// check.
it.each([
  ['comparison', { accepted: false }],
  ['comparison', { status: 'PENDING' }],
  ['branch verdict', []],
] as const)('as %s, %j is an answer', async (name, data) => {
  answer(data);
  await expect(CALLS[name]()).resolves.toMatchObject({ data });
});
