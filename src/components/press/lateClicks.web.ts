import { haste } from '@/core/haste';

/**
 * A click that comes within this time after a touch belongs to it. Later ones come from screen readers, which click
 * without a touch.
 */
const AT_ONCE_MS = 500;

let touched: Element | undefined;
let lifted = 0;

/**
 * Whether the click goes to the control that the finger touched. Anything else, such as a text field, need only still be
 * there.
 */
const isMeant = (finger: Element, target: EventTarget | null) =>
  finger.matches('[data-press]')
    ? finger.contains(target as Element)
    : finger.isConnected && !finger.closest('[inert]');

addEventListener(
  'pointerdown',
  ({ pointerType, target }) => {
    const isFinger = pointerType !== 'mouse' && target instanceof Element;
    touched = isFinger ? (target.closest('[data-press]') ?? target) : undefined;
  },
  true,
);
addEventListener('pointerup', ({ timeStamp }) => (lifted = timeStamp), true);

// After a touch, the browser sends the click to whatever is under the finger at that later moment. If a page or a dialog
// has opened or closed there since the touch began, the customer didn't mean to press that element, or to type into it.
for (const late of ['mousedown', 'click'] as const)
  addEventListener(
    late,
    (event) => {
      // A click from a key, or from the code that opens the browser's file dialog, has a `detail` of 0.
      const isOfFinger = event.detail > 0 && event.timeStamp - lifted <= AT_ONCE_MS;
      if (!touched || !isOfFinger || isMeant(touched, event.target)) return;
      event.preventDefault();
      event.stopPropagation();
    },
    true,
  );

// The second press of a double click selects a word. If the first one has opened a page, that word would be one of the
// new page's.
addEventListener('mousedown', (event) => event.detail > 1 && haste.isHasty() && event.preventDefault());

// A key that is held down presses only once: by the second time, another control may have the focus, or the field again
// whose password was refused.
addEventListener(
  'keydown',
  (event) => {
    const isOnControl = event.target instanceof Element && event.target.closest('[data-press], input');
    if (!event.repeat || event.key !== 'Enter' || !isOnControl) return;
    event.preventDefault();
    event.stopPropagation();
  },
  true,
);
