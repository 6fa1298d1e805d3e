/** A browser's click follows its finger at once; a screen reader's has none, and comes at any time. */
const AT_ONCE_MS = 500;

let touched: Element | undefined;
let lifted = 0;

const canBePressed = (element: Element) => element.isConnected && !element.closest('[inert]');

addEventListener(
  'pointerdown',
  ({ pointerType, target }) => {
    const isFinger = pointerType !== 'mouse' && target instanceof Element;
    touched = isFinger ? (target.closest('[data-press]') ?? target) : undefined;
  },
  true,
);
addEventListener('pointerup', ({ timeStamp }) => (lifted = timeStamp), true);

// The click goes to whatever lies under the finger by then. If a dialog has closed there meanwhile, or opened over what
// was touched, nobody has meant to press that, or to type into it.
for (const late of ['mousedown', 'click'] as const)
  addEventListener(
    late,
    (event) => {
      // The click of a key, or of the code that opens the browser's choice of files, counts no taps.
      const isOfFinger = event.detail > 0 && event.timeStamp - lifted <= AT_ONCE_MS;
      if (!touched || !isOfFinger || canBePressed(touched)) return;
      event.preventDefault();
      event.stopPropagation();
    },
    true,
  );

export {};
