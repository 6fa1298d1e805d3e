import type { Focus } from './focus.types';

const isTouched = () => matchMedia('(pointer: coarse)').matches;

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
