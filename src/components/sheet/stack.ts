import { keyboard } from '@/platform/keyboard';
import { focus } from './focus';
import type { SheetProps } from './types';

export interface OpenSheet {
  /** Whose it is. */
  key: string;
  /** Counts the openings. */
  opening: number;
  /** The `SheetHost` that draws it. */
  host: string | undefined;
  props: SheetProps;
  /** The resting height where it is or to which it moves. */
  index: number;
  closing: boolean;
  giveFocusBack: () => void;
}

/** From the lowest to the top one. Those that are still moving out of sight are among them. */
let sheetsInSight: readonly OpenSheet[] = [];
let openings = 0;
const hosts: string[] = [];
const listeners = new Set<() => void>();

const change = (next: readonly OpenSheet[]) => {
  sheetsInSight = next;
  listeners.forEach((listener) => listener());
};

const find = (key: string) => sheetsInSight.find((sheet) => sheet.key === key);

const merge = (key: string, values: Partial<OpenSheet>) => {
  if (find(key)) change(sheetsInSight.map((sheet) => (sheet.key === key ? { ...sheet, ...values } : sheet)));
};

export const stack = {
  read: () => sheetsInSight,
  subscribe: (listener: () => void) => {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },
  /** The newest host draws, so that a sheet that is opened from a dialog isn't covered by it. Gives what takes the host away again. */
  addHost(host: string) {
    const hand = (from: string | undefined, to: string | undefined) =>
      change(sheetsInSight.map((sheet) => (sheet.host === from ? { ...sheet, host: to } : sheet)));
    hosts.push(host);
    hand(undefined, host);
    return () => {
      hosts.splice(hosts.indexOf(host), 1);
      hand(host, hosts.at(-1));
    };
  },
  /** Of one host, or of all. */
  top: (host?: string) => sheetsInSight.filter((sheet) => !sheet.closing && (!host || sheet.host === host)).at(-1),
  /** Back is for the top sheet only, and some refuse it. False when there is no sheet. */
  goBack(host: string) {
    const top = stack.top(host);
    if (top && top.props.backHandler !== false) stack.dismiss(top.key);
    return top !== undefined;
  },
  present(key: string, props: SheetProps) {
    const index = props.index ?? 1;
    const open = find(key);
    if (open && !open.closing) return merge(key, { props, index });
    // Whoever opens it again while it moves out gets a new one: the old one's answer isn't lost.
    if (open) stack.remove(key);
    const giveFocusBack = focus.remember();
    keyboard.dismiss();
    change([
      ...sheetsInSight,
      { key, opening: ++openings, host: hosts.at(-1), props, index, closing: false, giveFocusBack },
    ]);
  },
  update: (key: string, props: SheetProps) => merge(key, { props }),
  snapTo: (key: string, index: number) => merge(key, { index }),
  isOpen: (key: string) => find(key)?.closing === false,
  dismiss(key: string) {
    if (stack.isOpen(key)) merge(key, { closing: true });
  },
  /** It is out of sight. */
  remove(key: string) {
    const sheet = find(key);
    if (!sheet) return;
    change(sheetsInSight.filter((other) => other !== sheet));
    sheet.props.onDismiss?.();
  },
};

/** For whoever must close sheets that it didn't open. */
export const sheets = {
  dismissAll: () => sheetsInSight.forEach(({ key }) => stack.dismiss(key)),
  /** False when there was none. */
  dismissTop() {
    const top = stack.top();
    if (top) stack.dismiss(top.key);
    return top !== undefined;
  },
};
