import { device } from '../device';
import { quietly } from '../outbound/quietly';

type Send = (token: string, parameters: Record<string, string>) => unknown;

let send: Send = () => undefined;

/** Tells the advertising service which campaign a customer came from. Nobody waits for it, and it never fails. */
export const attribution = {
  /** Without a service events are dropped. */
  sendTo: (service: Send) => {
    send = service;
  },
  track: (token: string, parameters: Record<string, string> = {}) => quietly(() => send(token, parameters)),
  /** What the service knows the device by. */
  adId: () => device.uniqueId(),
};
