import { fromPhone } from '../practicephone';
import type { Notifications } from './types';

/** Nothing sends notifications to a browser; what arrives comes from the practice phone. */
export const notifications: Notifications = {
  addChannel: async () => undefined,
  token: () => Promise.reject(new Error('A browser has no push token.')),
  listen: fromPhone.notifications.listen,
  listenToTaps: fromPhone.taps.listen,
  show: async () => undefined,
};
