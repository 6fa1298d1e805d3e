import type { DialogProps } from '@/components/dialog/types';
import { session } from '@/core/session';
import { subscribers } from '@/core/subscribers';
import { keyboard } from '@/platform/keyboard';
import { overlays } from '@/platform/overlays';
import { focus } from './focus';
import { PAGE } from './LayerKey';
import type { SheetProps } from './types';

interface Opening {
  /** The id of the `NewModalSheet` or `Modal` that owns the layer. */
  key: string;
  /** Increased with each opening. It is the React key, so a sheet that is opened again is mounted anew. */
  opening: number;
  closing: boolean;
  giveFocusBack: () => void;
}

interface Sheet {
  kind: 'sheet';
  props: SheetProps;
  /** The snap point at which the sheet is, or to which it is moving. */
  index: number;
}

interface Dialog {
  kind: 'dialog';
  props: DialogProps;
}

export type OpenSheet = Opening & Sheet;
export type OpenDialog = Opening & Dialog;
export type Layer = OpenSheet | OpenDialog;

/** From the lowest to the highest layer, including those whose closing animation is still running. */
let layers: readonly Layer[] = [];
let openings = 0;
let isMakingWay = false;
let dragged: string | undefined;
const changed = subscribers();

const change = (next: readonly Layer[]) => {
  layers = next;
  changed.notify();
};

const find = (key: string) => layers.find((layer) => layer.key === key);

const merge = (key: string, values: Partial<Layer>) => {
  if (find(key)) change(layers.map((layer) => (layer.key === key ? ({ ...layer, ...values } as Layer) : layer)));
};

const open = (key: string, contents: Sheet | Dialog) => {
  // A dialog that is closed may lead back to the form beneath it. That would cover the page that is being opened.
  if (isMakingWay) return;
  if (stack.isOpen(key)) return merge(key, contents);
  // If the sheet's closing animation is still running, the old layer is removed first, so that its `onDismiss` is
  // called.
  stack.remove(key);
  const giveFocusBack = focus.remember();
  // While the app is locked, the keyboard belongs to the password field.
  if (!session.isLocked()) keyboard.dismiss();
  change([...layers, { ...contents, key, opening: ++openings, closing: false, giveFocusBack }]);
};

/** False for a layer that the customer has to see through, such as the wait for a payment. */
const canClose = (layer: Layer) =>
  layer.kind === 'dialog' ? layer.props.onRequestClose !== undefined : layer.props.backHandler !== false;

const askToClose = (layer: Layer) => {
  if (!canClose(layer)) return;
  if (layer.kind === 'dialog') layer.props.onRequestClose?.();
  else stack.dismiss(layer.key);
};

/** The open sheets and dialogs, as a store outside React. Their owners write to it, and `SheetHost` renders it. */
export const stack = {
  read: () => layers,
  subscribe: changed.subscribe,
  top: () => layers.filter(({ closing }) => !closing).at(-1),
  /** The key of the layer that the customer is using now; see `LayerKey`. */
  topKey: () => stack.top()?.key ?? PAGE,
  /** Back affects only the top layer, which may stay open. Returns false when nothing is open. */
  goBack() {
    const top = stack.top();
    if (top) askToClose(top);
    return top !== undefined;
  },
  present: (key: string, props: SheetProps) => open(key, { kind: 'sheet', props, index: props.index ?? 1 }),
  presentDialog: (key: string, props: DialogProps) => open(key, { kind: 'dialog', props }),
  update: (key: string, props: SheetProps | DialogProps) => merge(key, { props }),
  snapTo: (key: string, index: number) => merge(key, { index }),
  isOpen: (key: string) => find(key)?.closing === false,
  /** The sheet that a finger is dragging now, if any. */
  drag(key: string | undefined) {
    dragged = key;
  },
  isDragged: (key: string) => dragged === key,
  /** Starts the closing animation. When it ends, `SheetFrame` or `DialogFrame` calls `remove`. */
  dismiss(key: string) {
    if (stack.isOpen(key)) merge(key, { closing: true });
  },
  remove(key: string) {
    const layer = find(key);
    if (!layer) return;
    if (dragged === key) dragged = undefined;
    change(layers.filter((other) => other !== layer));
    if (layer.kind === 'sheet') layer.props.onDismiss?.();
  },
};

overlays.listen(({ closed, ...props }) => {
  const key = `overlay ${openings}`;
  stack.presentDialog(key, { ...props, blurEffect: false });
  void closed.then(() => stack.dismiss(key));
});

const openSheets = () => layers.filter(({ kind, closing }) => kind === 'sheet' && !closing);

/** For code that must close sheets that it didn't open. Dialogs are closed by their `modalVisible` alone. */
export const sheets = {
  dismissAll: () => openSheets().forEach(({ key }) => stack.dismiss(key)),
  /** Takes all sheets and dialogs away at once: sliding down, they would show what is on them for a while. */
  removeAll: () => layers.forEach(({ key }) => stack.remove(key)),
  /** Whether a sheet or a dialog lies over the pages, even if its closing animation is still running. */
  areThere: () => layers.length > 0,
  /** Closes all sheets and dialogs as Back would; none, if one of them can't be closed now. Returns whether it did. */
  makeWay() {
    const open = layers.filter(({ closing }) => !closing).reverse();
    if (!open.every(canClose)) return false;
    isMakingWay = true;
    try {
      open.forEach(askToClose);
    } finally {
      isMakingWay = false;
    }
    return true;
  },
  /** Calls back whenever a layer opens, changes or closes. Returns the function that unsubscribes. */
  subscribe: (listener: () => void) => stack.subscribe(listener),
  /** Returns false if no sheet was open. */
  dismissTop() {
    const top = openSheets().at(-1);
    if (top) stack.dismiss(top.key);
    return top !== undefined;
  },
};
