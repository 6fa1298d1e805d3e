import settings from 'build-settings';
import { newChannel } from '../channel';
import type { Notification } from '../notifications/types';
import type { PracticePhone } from './types';

/** What a phone would bring to the app. In development the practice phone does. */
export const fromPhone = {
  links: newChannel<string>(),
  notifications: newChannel<Notification>(),
  taps: newChannel<Notification>(),
  back: newChannel<void>(),
};

// The phone's own code may import nothing that others use: it can be loaded before the code that screens share.
const start = async () => {
  const { startPhone } = await import('./phone');
  return startPhone({
    link: fromPhone.links.send,
    notification: (notification, { tapped }) => (tapped ? fromPhone.taps : fromPhone.notifications).send(notification),
    back: fromPhone.back.send,
  });
};

/** Nothing outside of development: a browser knows no owner. */
export const practicePhone: Promise<PracticePhone | undefined> =
  settings.ENV === 'DEVELOPMENT' ? start() : Promise.resolve(undefined);
