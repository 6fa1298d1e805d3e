import { getCurrentRoute } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { session } from '@/core/session';
import { newChannel } from '@/platform/channel';
import type { Notification } from '@/platform/notifications/types';

/** No message opens over these screens: the customer types a password there, or a sheet has another meaning. */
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

/** The bank wants some messages to be read at once, while the customer has the app open. */
export const showInFull = (data: Notification['data']) => {
  if (data.hasModal && session.isOpen() && !QUIET.has(getCurrentRoute())) messagesInFull.send(data);
};
