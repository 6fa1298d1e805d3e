import { session } from './session';
import { isOutOfSight, untilInSight } from './untilPresent';

export interface Toast {
  type: 'error' | 'info' | 'copy' | 'success';
  /** The title. */
  text1?: string;
  text2?: string;
  position?: 'top' | 'bottom';
  /** Milliseconds. */
  visibilityTime?: number;
  /** False: it stays until the customer closes it. */
  autoHide?: boolean;
  /**
   * The toast is about the password that opens the lock. All others wait for the unlock, since they may name an amount.
   */
  isOfLock?: boolean;
  onPress?: () => void;
}

/** Shows one toast at a time; a new one replaces the old. */
export interface ToastHost {
  show(toast: Toast): void;
  hide(): void;
}

const hosts: ToastHost[] = [];
let waiting: Toast | undefined;
let newest: Toast | undefined;

const draw = (toast: Toast) => {
  newest = toast;
  const host = hosts.at(-1);
  if (host) host.show(toast);
  else waiting = toast;
};

/**
 * Shows the toast when the app is in sight and unlocked. If a new sign-in is needed first, it may be somebody else's,
 * so the toast is dropped.
 */
const drawLater = async (toast: Toast) => {
  const signInCount = session.signInCount();
  await untilInSight();
  if (signInCount === session.signInCount()) draw(toast);
};

export const toasts = {
  /** The newest host shows the toasts. Returns the function that removes it. */
  addHost(host: ToastHost) {
    hosts.push(host);
    if (waiting) host.show(waiting);
    waiting = undefined;
    return () => {
      hosts.splice(hosts.indexOf(host), 1);
    };
  },
  show(toast: Toast) {
    if (toast.isOfLock || !isOutOfSight()) draw(toast);
    else void drawLater(toast);
  },
  hide() {
    waiting = undefined;
    hosts.at(-1)?.hide();
  },
  /**
   * For a new try: the message about a failed one would seem to be about it. A toast that the customer has to close is
   * about something else, and stays.
   */
  hideFailure() {
    if (newest?.autoHide !== false) toasts.hide();
  },
};

/** The one way to tell the customer of an error or a piece of news. */
export const showToast = (title?: string, text?: string, type: Toast['type'] = 'error') =>
  toasts.show({ type, text1: title, text2: text });

/** Only for messages about the password that opens the lock: they are shown over it, all others wait. */
export const showOverLock: typeof showToast = (title, text, type = 'error') =>
  toasts.show({ type, text1: title, text2: text, isOfLock: true });
