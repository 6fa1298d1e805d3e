import type { ServerConfig } from '../types/config';
import type { CodeRequest } from './actionOtp';
import { CONFIG, OTP, pathTo, RESOURCE } from './endpoints';
import { HttpService, type RequestOptions } from './HttpService';

export const ConfigApi = {
  // Nothing can be done without the configuration, so it doesn't wait as long as other calls.
  getConfig: (options?: RequestOptions) => HttpService.get<ServerConfig>(CONFIG, { timeout: 5000, ...options }),

  getResource: (name: string) => HttpService.get<unknown>(pathTo(RESOURCE, name)),

  /** Asks for a one-time code for an action. `body` is the body of the request that needs the code. */
  sendOtp: (otpType: string, body: unknown) => HttpService.post<CodeRequest | null>(pathTo(OTP, otpType), body),
};
