import { quietly } from '../outbound/quietly';
import { scrub } from '../outbound/scrub';

type Parameters = Record<string, string>;
type Send = (event: string, parameters: Parameters) => unknown;

let send: Send = () => undefined;

/** What customers do in the app, for those who improve it. Nobody waits for it, and it never fails. */
export const analytics = {
  /** Without a service events are dropped. */
  sendTo: (service: Send) => {
    send = service;
  },
  event: (name: string, parameters: Parameters = {}) =>
    quietly(() =>
      send(name, Object.fromEntries(Object.entries(parameters).map(([key, value]) => [key, scrub(value)]))),
    ),
  screen: (name: string) => analytics.event('screen_view', { screen_name: name, screen_class: name }),
};
