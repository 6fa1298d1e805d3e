import { inBackground } from '../outbound/inBackground';
import type { AttributionConfig, AttributionService } from './types';

let service: AttributionService | undefined;

/** Tells the advertising service which campaign a customer came from. Calls return at once and never fail. */
export const attribution = {
  /** Sets the service. Until then, all calls do nothing. */
  sendTo: (chosen: AttributionService) => {
    service = chosen;
  },
  start: (config: AttributionConfig) => inBackground(() => service?.start(config)),
  setPushToken: (token: string) => inBackground(() => service?.setPushToken(token)),
  track: (token: string, parameters: Record<string, string> = {}) =>
    inBackground(() => service?.track(token, parameters)),
  /** The service's id for this device, or null without one. */
  adId: async () => (await service?.deviceId().catch(() => null)) ?? null,
  stop: () => inBackground(() => service?.stop()),
};
