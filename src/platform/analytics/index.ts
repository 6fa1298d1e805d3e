import { inBackground } from '../outbound/inBackground';
import { scrub } from '../outbound/scrub';

type Parameters = Record<string, string>;
type Send = (event: string, parameters: Parameters) => unknown;

let send: Send = () => undefined;

/** Reports to an analytics service what customers do in the app. Calls return at once and never throw. */
export const analytics = {
  /** Sets the service. Until then, events are dropped. */
  sendTo: (service: Send) => {
    send = service;
  },
  event: (name: string, parameters: Parameters = {}) =>
    inBackground(() =>
      send(name, Object.fromEntries(Object.entries(parameters).map(([key, value]) => [key, scrub(value)]))),
    ),
  screen: (name: string) => analytics.event('screen_view', { screen_name: name, screen_class: name }),
};
