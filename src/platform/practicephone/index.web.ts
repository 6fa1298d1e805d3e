import settings from 'build-settings';
import { newChannel } from '../channel';
import type { Notification } from '../notifications/types';
import type { PracticePhone } from './types';

/** The events that a phone would send to the app. In development they come from the practice phone. */
export const fromPhone = {
  links: newChannel<string>(),
  notifications: newChannel<Notification>(),
  taps: newChannel<Notification>(),
  back: newChannel<void>(),
};

// `phone.web.ts` must not import code that other files use: it can be loaded before the code that screens share.
const start = async () => {
  const { startPhone } = await import('./phone');
  return startPhone({
    link: fromPhone.links.send,
    notification: (notification, { tapped }) => (tapped ? fromPhone.taps : fromPhone.notifications).send(notification),
    back: fromPhone.back.send,
  });
};

/**
 * Only development builds have a practice phone. In others this is undefined: a browser can't check who is using it.
 */
export const practicePhone: Promise<PracticePhone | undefined> =
  settings.ENV === 'DEVELOPMENT' ? start() : Promise.resolve(undefined);
