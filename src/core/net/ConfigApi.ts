import { CONFIG } from './endpoints';
import { HttpService, type RequestOptions } from './HttpService';

/** What the bank sets for every customer; the fields that the app reads. */
export interface ServerConfig {
  /** Seconds for which a code sent by SMS is valid. */
  otpTtl?: number;
}

export const ConfigApi = {
  // Nothing can be done without the configuration, so it doesn't wait as long as other calls.
  getConfig: (options?: RequestOptions) => HttpService.get<ServerConfig>(CONFIG, { timeout: 5000, ...options }),
};
