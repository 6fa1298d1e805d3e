/*
 * Turns an SMS code into a stored sign-in on a registered device. The steps run strictly in order:
 * get tokens, store them, register the device, return the parameters. A failure in one step
 * rejects the whole exchange and keeps the later ones from running.
 */
import { device } from '@/platform/device';
import { eventNames, generatingAnalyticEvent } from '@/core/analytics';
import { getPublicKey } from '@/core/storage/deviceKeys';
import { mergeSignIn } from '@/core/storage/signIn';
import { AuthApi } from '../api';
import { registerDevice } from '../device/registerDevice';
import type { PasswordStepParams, SignInAnswer } from '../types';
import type { SentCode } from './types';

/**
 * The waiting time is converted from minutes to seconds, so 30 becomes 1800. A missing value stays
 * undefined.
 */
const passwordStepOf = (answer: SignInAnswer): PasswordStepParams => ({
  hasPassword: answer.hasPassword,
  isAuthenticated: answer.authenticationRequired,
  fastAuthenticationRequestStatus: answer.fastAuthenticationRequestStatus,
  authenticationRemainingTtl: answer.nextFastAuthenticationRemainingTtl,
  approximateMinutesToUpdateStatus:
    answer.approximateMinutesToUpdateStatus && answer.approximateMinutesToUpdateStatus * 60,
});

/**
 * Exchanges the code from an SMS for tokens, stores them and registers this device. Resolves with the parameters for
 * the password step, or with undefined if `isWanted` has become false: somebody else may be signing in by then.
 */
export const exchangeCode = async (
  { identifier, isForeignId, phoneNumber }: SentCode,
  otpCode: string,
  isWanted: () => boolean,
): Promise<PasswordStepParams | undefined> => {
  const { data } = await AuthApi.getToken({
    clientId: 'mobile',
    deviceUniqueId: await device.uniqueId(),
    grantType: 'password',
    hasPublicKey: Boolean(await getPublicKey(identifier)),
    ...(isForeignId ? { foreignId: identifier } : { nationalCode: identifier }),
    otpCode,
    phoneNumber,
  });
  // Must come before mergeSignIn, or a late answer could overwrite the sign-in of somebody else.
  if (!isWanted()) return undefined;
  generatingAnalyticEvent(eventNames.registerGetOTP);

  const isKept = await mergeSignIn({
    accessToken: data.accessToken,
    refreshToken: data.refreshToken,
    fileToken: data.fileToken,
    hasPassword: data.hasPassword,
    nationalCode: identifier,
    phoneNumber,
    authenticationRequired: data.fastAuthenticationRequestStatus === 'PENDING' || data.authenticationRequired,
  });
  // A plain Error, not an HttpError: by this difference Confirmation knows that it must show a
  // message itself.
  if (!isKept) throw new Error('The device did not keep the tokens.');
  await registerDevice(identifier);
  generatingAnalyticEvent(eventNames.registerDevice);
  // Asked again because storing and registering take time. The tokens stay stored, but the
  // password step isn't opened.
  return isWanted() ? passwordStepOf(data) : undefined;
};
