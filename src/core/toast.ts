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
  onPress?: () => void;
}

/** Draws one toast at a time; a new one takes the place of the old. */
export interface ToastHost {
  show(toast: Toast): void;
  hide(): void;
}

const hosts: ToastHost[] = [];
let waiting: Toast | undefined;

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
    const host = hosts.at(-1);
    if (host) host.show(toast);
    else waiting = toast;
  },
  hide() {
    waiting = undefined;
    hosts.at(-1)?.hide();
  },
};

/** The one way to tell the customer of an error or a piece of news. */
export const showToast = (title?: string, text?: string, type: Toast['type'] = 'error') =>
  toasts.show({ type, text1: title, text2: text });
