import type { Focus } from './focus.types';

const isTouched = () => matchMedia('(pointer: coarse)').matches;

// Without this, browsers that don't support `inert` would let the customer reach a field under a sheet with the Tab
// key, and type into it.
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
      // On a phone, focusing a text field would open the keyboard without any need.
      if (isTouched() && before.matches('input, textarea')) return;
      before.focus({ preventScroll: true });
    };
  },
  moveInto: (view) => {
    if (view instanceof HTMLElement && !view.contains(document.activeElement)) view.focus({ preventScroll: true });
  },
};
