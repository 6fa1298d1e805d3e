import { quietly } from '../outbound/quietly';
import type { AttributionConfig, AttributionService } from './types';

let service: AttributionService | undefined;

/** Tells the advertising service which campaign a customer came from. Nobody waits for it, and it never fails. */
export const attribution = {
  /** Without a service everything is dropped. */
  sendTo: (chosen: AttributionService) => {
    service = chosen;
  },
  start: (config: AttributionConfig) => quietly(() => service?.start(config)),
  setPushToken: (token: string) => quietly(() => service?.setPushToken(token)),
  track: (token: string, parameters: Record<string, string> = {}) => quietly(() => service?.track(token, parameters)),
  /** What the service knows the device by, if there is one and it does. */
  adId: async () => (await service?.deviceId().catch(() => null)) ?? null,
  stop: () => quietly(() => service?.stop()),
};
