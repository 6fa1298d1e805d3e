import type { Focus } from './focus.types';

const isTouched = () => matchMedia('(pointer: coarse)').matches;

// Browsers that don't know `inert` would let keys reach a field that lies beneath a sheet, and type into it.
if (!('inert' in HTMLElement.prototype))
  addEventListener(
    'focusin',
    (event) => {
      if (!(event.target instanceof HTMLElement) || !event.target.closest('[inert]')) return;
      event.stopPropagation();
      event.target.blur();
    },
    true,
  );

export const focus: Focus = {
  remember: () => {
    const before = document.activeElement;
    return () => {
      if (document.activeElement !== document.body || !(before instanceof HTMLElement)) return;
      // On a phone a text field would bring up the keyboard, which nobody has asked for.
      if (isTouched() && before.matches('input, textarea')) return;
      before.focus({ preventScroll: true });
    };
  },
  moveInto: (view) => {
    if (view instanceof HTMLElement && !view.contains(document.activeElement)) view.focus({ preventScroll: true });
  },
};
