import { subscribers } from './subscribers';

let state: 'signedOut' | 'locked' | 'open' = 'signedOut';
let customer: string | undefined;
let signInCount = 0;
let customerCount = 0;
let waitingForSignIn: (() => void) | undefined;
let waitingForUnlock: (() => void)[] = [];

const opened = subscribers();
const lockChanged = subscribers();
const ended = subscribers();
const forgotten = subscribers();

const become = (next: typeof state) => {
  const wasLocked = session.isLocked();
  state = next;
  if (wasLocked !== session.isLocked()) lockChanged.notify();
};

/**
 * Whether the customer has signed in since the app started or was last locked. A stored token is no proof of that:
 * whatever comes from outside and wants to open a screen goes through `whenOpen`.
 */
export const session = {
  isOpen: () => state === 'open',
  /** The customer's screens are still mounted, beneath the lock. */
  isLocked: () => state === 'locked',
  /**
   * The national code of the sign-in record with which the session was opened, or whose password is asked for. It stays
   * while the app is locked.
   */
  customer: () => customer,
  /** Called when this customer is asked for the password. If somebody else signs in on another tab, that step ends. */
  expect: (nationalCode: string | undefined) => void (customer ??= nationalCode),
  /**
   * Called once the password was right: by a sign-in, with the customer's code, or by the lock. Runs the waiting
   * callbacks.
   */
  open: (nationalCode = customer) => {
    customer = nationalCode;
    become('open');
    const callbacks = [...waitingForUnlock, waitingForSignIn];
    waitingForUnlock = [];
    waitingForSignIn = undefined;
    for (const callback of callbacks) callback?.();
    opened.notify();
  },
  /** Runs `callback` at once, or after the next unlock or sign-in. Of several that wait only the newest is run. */
  whenOpen: (callback: () => void) => {
    if (state === 'open') callback();
    else waitingForSignIn = callback;
  },
  /** Runs `callback` when the lock is opened; never, if the customer has to sign in from the start instead. */
  afterUnlock: (callback: () => void) => void waitingForUnlock.push(callback),
  /** The customer was away and has to give the password again. Their screens and requests continue. */
  lock: () => {
    if (state === 'open') become('locked');
  },
  /** The customer has to sign in from the start. Requests that wait to be sent are dropped. */
  requireSignIn: () => {
    customer = undefined;
    become('signedOut');
    waitingForUnlock = [];
    signInCount += 1;
    ended.notify();
  },
  /**
   * Somebody else may sign in next, so late answers and a waiting link are dropped. Only for `forgetCustomer` of
   * `endSession.ts`, which empties the store and the cache too.
   */
  forgetCustomer: () => {
    customerCount += 1;
    waitingForSignIn = undefined;
    session.requireSignIn();
    forgotten.notify();
  },
  /** Rises with every `forgetCustomer`. Compare it before and after a wait to learn whether the customer is the same. */
  customerCount: () => customerCount,
  /** Rises with every `requireSignIn`. Compare it before and after a wait to learn whether the sign-in is the same. */
  signInCount: () => signInCount,
  /** Calls back after every sign-in and every unlock. Returns the function that unsubscribes. */
  onOpened: opened.subscribe,
  /** Calls back when the customer has to sign in from the start. Returns the function that unsubscribes. */
  onEnded: ended.subscribe,
  /** Calls back when `isLocked` changes. Returns the function that unsubscribes. */
  onLockChanged: lockChanged.subscribe,
  /**
   * Calls back when a customer is forgotten, for data about them outside the store. Returns the function that
   * unsubscribes.
   */
  onCustomerForgotten: forgotten.subscribe,
};
