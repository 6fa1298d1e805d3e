import {
  CHANGE_PASSWORD,
  CREATE_PERSONAL_AUTHENTICATION_REQUEST,
  INQUERY_PERSONAL_AUTHENTICATION_REQUEST,
  LOGIN,
  OCR_BACK,
  OCR_FRONT,
  OTP_TO_CHANGE_PASSWORD,
  OTP_TO_RESET_PASSWORD,
  RECOGNITION_COMPARE,
  RESET_PASSWORD,
  SEND_OTP,
  TEMP_TOKEN,
  TOKEN,
} from '@/core/net/endpoints';
import { HttpService, type RequestOptions } from '@/core/net/HttpService';
import { isText, readable } from './readable';
import type { ComparisonAnswer, LoginAnswer, PersonalRequest, SignInAnswer } from './types';

/** A national code or a foreigner's identity number. */
export type Identifier = { nationalCode: string } | { foreignId: string };

export type TokenRequest = Identifier & {
  clientId: 'mobile';
  deviceUniqueId: string;
  grantType: 'password';
  /** Whether this device has a key pair for the customer, whose public key the bank knows. */
  hasPublicKey: boolean;
  otpCode: string;
  phoneNumber: string | null;
};

const FORM: RequestOptions = { headers: { 'content-type': 'multipart/form-data' } };

// Videos are large, and mobile networks slow.
const FILM: RequestOptions = { ...FORM, timeout: 5 * 60_000 };

/** The request that renews tokens isn't here, but in the HTTP client. */
export const AuthApi = {
  getToken: (body: TokenRequest) =>
    readable(HttpService.post<SignInAnswer>(TOKEN, body), (data) => isText(data?.accessToken)),

  /** Gets a token with which a web page of the bank opens signed in. */
  getTempToken: (body: { clientId: 'web' }) => HttpService.post<{ accessToken: string }>(TEMP_TOKEN, body),

  /** If the account has no password yet, this sets it. */
  login: (body: { password: string }) => HttpService.post<LoginAnswer>(LOGIN, body, { isOfLock: true }),

  /** The answer contains the mobile number as it should be shown. */
  sendOtp: (body: Identifier & { phoneNumber?: string }) =>
    HttpService.post<{ phoneNumber?: string } | null>(SEND_OTP, body),

  sendOtpToChangePassword: (body: object = {}) => HttpService.post(OTP_TO_CHANGE_PASSWORD, body),
  changePassword: (body: object) => HttpService.post(CHANGE_PASSWORD, body),

  sendOtpToResetPassword: (body: object = {}) => HttpService.post(OTP_TO_RESET_PASSWORD, body),
  resetPassword: (body: { otp: string; password: string }) => HttpService.post(RESET_PASSWORD, body),

  getOcrCardFrontInfo: (form: FormData, options = FORM) => HttpService.post(OCR_FRONT, form, options),
  getOcrCardBackInfo: (form: FormData, options = FORM) =>
    HttpService.post<{ serial?: string } | null>(OCR_BACK, form, options),
  compareLiveVideo: (form: FormData) =>
    readable(
      HttpService.post<ComparisonAnswer>(RECOGNITION_COMPARE, form, FILM),
      (data) => typeof data?.accepted === 'boolean' || isText(data?.status),
    ),

  authenticationPersonal: () =>
    readable(HttpService.post<PersonalRequest>(CREATE_PERSONAL_AUTHENTICATION_REQUEST), (data) =>
      Boolean(data?.trackingCode),
    ),
  inquiryPersonal: () =>
    readable(
      HttpService.get<PersonalRequest[]>(INQUERY_PERSONAL_AUTHENTICATION_REQUEST, { none: [] }),
      (data) => Array.isArray(data) && (data.length === 0 || isText(data[0]?.status)),
    ),
};
