import { openOutside } from '../openOutside';
import { followLink } from './followLink';
import { handleInternalPageNavigate, navigate } from './navigation';
import { ROUTE_NAMES } from './routeNames';

/**
 * Where a notification, a message or a transaction leads. The record comes from outside, so a field may hold any value.
 */
export interface RelatedRecord {
  /** The id of a message in the inbox. */
  messageUniqueId?: unknown;
  /** A web page that opens inside the app. */
  internalUrl?: unknown;
  /** An address that opens outside the app. */
  externalUrl?: unknown;
  /** Names of nested screens, separated by "/". */
  internalPage?: unknown;
  /** The id of a transaction. */
  entityId?: unknown;
  notificationType?: unknown;
}

export const textIn = (value: unknown) => (typeof value === 'string' || typeof value === 'number' ? String(value) : '');

const TITLES: ReadonlyMap<unknown, string> = new Map([
  ['BUY_CHARGE', 'خرید شارژ'],
  ['FUND_TRANSFER', 'انتقال وجه'],
  ['BILL_PAYMENT', 'پرداخت قبض'],
  ['BUY_PACKAGE', 'خرید بسته'],
]);

export const getScreenTitle = (notificationType: unknown) => TITLES.get(notificationType) ?? '';

/** Opens the inbox at one message. */
export const linkToMessage = (uniqueId: string) => followLink(() => navigate(ROUTE_NAMES.notifications, { uniqueId }));

/**
 * Opens the first target that is set; a screen only after the sign-in. Resolves with false if an outside address didn't
 * open.
 */
export const runRelatedAction = async (record: RelatedRecord): Promise<boolean> => {
  const uri = textIn(record.internalUrl);
  const address = textIn(record.externalUrl);
  const page = textIn(record.internalPage);
  const referenceKey = textIn(record.entityId);
  if (uri) followLink(() => navigate(ROUTE_NAMES.webView, { uri, title: '' }));
  else if (address) return openOutside(address);
  else if (page) handleInternalPageNavigate(page);
  else if (referenceKey) {
    const title = getScreenTitle(record.notificationType);
    followLink(() => navigate(ROUTE_NAMES.transactionDetails, { balance: null, referenceKey, title }));
  }
  return true;
};

export const onNotificationPress = async (record: RelatedRecord | null | undefined) => {
  const message = textIn(record?.messageUniqueId);
  if (message) linkToMessage(message);
  else if (record) await runRelatedAction(record);
};
