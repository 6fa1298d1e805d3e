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
let holds = new Set<object>();
let waiting: OpenPage | undefined;

// The next customer's links don't wait for this one's payment.
session.onCustomerForgotten(() => {
  holds = new Set();
  waiting = undefined;
});

const followWaiting = () => {
  if (!waiting || !session.isOpen() || holds.size > 0 || cover.areThere()) return;
  const openPage = waiting;
  waiting = undefined;
  openPage();
};
/** Later, since what has just ended may open a receipt or another sheet right now. */
const tryWaiting = () => void setTimeout(followWaiting);
session.onOpened(tryWaiting);

/**
 * Opens the page that a link or a notification names: after the sign-in, and with open sheets closed first.
 *
 * While the customer is paying, is asked for a code, or has a sheet open that can't be closed now, the link waits. Then it
 * closes no sheet, since one may hold an outcome or a filled form: the page opens once the customer has closed them all.
 * Of several links that wait only the newest is followed.
 */
export const followLink = (openPage: OpenPage) =>
  session.whenOpen(() => {
    if (holds.size > 0 || !cover.makeWay()) waiting = openPage;
    else openPage();
  });

/** Lets links wait until the returned function is called. */
export const holdLinks = () => {
  const hold = {};
  holds.add(hold);
  return () => {
    holds.delete(hold);
    tryWaiting();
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
  void left.then(letLinksPass);
  setTimeout(() => {
    if (!waiting) letLinksPass();
  }, LATE_TAP_MS);
};

export const openLinksOver = (given: Cover) => {
  cover = given;
  return cover.subscribe(tryWaiting);
};
