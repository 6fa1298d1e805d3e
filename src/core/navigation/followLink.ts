import { session } from '../session';

/** What lies over the pages. Set by the shell, which knows the sheets and dialogs. */
interface Cover {
  areThere: () => boolean;
  /** Closes them. Returns false, and closes none, if one of them can't be closed now. */
  makeWay: () => boolean;
  subscribe: (listener: () => void) => () => void;
}

type OpenPage = () => void;

let cover: Cover = { areThere: () => false, makeWay: () => true, subscribe: () => () => undefined };
/** The payments and codes that links wait for. */
const holds = new Set<{ customer: string | undefined }>();
let waiting: { openPage: OpenPage; customer: string | undefined } | undefined;

const isHeld = () => [...holds].some(({ customer }) => customer === session.customer());

const followWaiting = (closesSheets: boolean) => {
  if (!waiting || !session.isOpen() || isHeld()) return;
  if (closesSheets ? !cover.makeWay() : cover.areThere()) return;
  const { openPage, customer } = waiting;
  waiting = undefined;
  // Somebody else may have signed in meanwhile.
  if (customer === session.customer()) openPage();
};
/** Later, since what has just ended may open a receipt or another sheet right now. */
const tryWaiting = (closesSheets = false) => void setTimeout(followWaiting, 0, closesSheets);
session.onOpened(() => tryWaiting());

/**
 * Opens the page that a link or a notification names: after the sign-in, and with open sheets closed first.
 *
 * While the customer is paying, is asked for a code, or has a sheet open that can't be closed now, the link waits. When
 * that has ended it closes no sheet, since one may hold an outcome or a refused form: the page opens once the customer
 * has closed them. Of several links that wait only the newest is followed.
 */
export const followLink = (openPage: OpenPage) =>
  session.whenOpen(() => {
    if (isHeld() || !cover.makeWay()) waiting = { openPage, customer: session.customer() };
    else openPage();
  });

/** Lets links wait until the returned function is called; with `isCancelled`, the sheets make way at once. */
export const holdLinks = () => {
  const hold = { customer: session.customer() };
  holds.add(hold);
  return ({ isCancelled = false } = {}) => {
    holds.delete(hold);
    tryWaiting(isCancelled);
  };
};

/** The app may have come back by a tap on a notification, and the phone may tell of it only now. */
export const LATE_TAP_MS = 2000;

const untilUncovered = () =>
  new Promise<void>((resolve) => {
    if (!cover.areThere()) return resolve();
    const stop = cover.subscribe(() => {
      if (cover.areThere()) return;
      stop();
      resolve();
    });
  });

/**
 * The outcome of a payment is seen before the page of a link that came meanwhile: that waits until the customer has
 * left the receipt, or closed the sheet with the result.
 */
export const showBeforeLinks = (left = untilUncovered()) => {
  const letLinksPass = holdLinks();
  void left.then(() => letLinksPass());
  setTimeout(() => {
    if (!waiting) letLinksPass();
  }, LATE_TAP_MS);
};

export const openLinksOver = (given: Cover) => {
  cover = given;
  return cover.subscribe(() => tryWaiting());
};
