import { getCurrentRoute } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { session } from '@/core/session';
import { newChannel } from '@/platform/channel';
import type { Notification } from '@/platform/notifications/types';

/**
 * No message opens over these screens. On most of them the customer types a code or a password, and the history of
 * transactions has sheets of its own.
 */
const QUIET: ReadonlySet<string | undefined> = new Set([
  ROUTE_NAMES.nationalCodeScreen,
  ROUTE_NAMES.phoneNumberScreen,
  ROUTE_NAMES.splash,
  ROUTE_NAMES.setPasswordScreen,
  ROUTE_NAMES.resetPassword,
  ROUTE_NAMES.tavoroTransactions,
]);

/** Passes messages to the sheet that shows them. */
export const messagesInFull = newChannel<Notification['data']>();

/** Shows a message in a sheet if the bank wants it to be read at once, and the customer has the app open. */
export const showInFull = (data: Notification['data']) => {
  if (data.hasModal && session.isOpen() && !QUIET.has(getCurrentRoute())) messagesInFull.send(data);
};
