import type { Keyboard } from './types';

// Browsers don't report the keyboard, only the visible height of the page. If more than this is hidden, the keyboard
// hides it: the browser's own bars are lower.
const LOWEST_KEYBOARD = 120;

export const keyboard: Keyboard = {
  dismiss: () => {
    const focused = document.activeElement;
    // A focused button keeps its focus, for customers who move between controls with the keyboard.
    if (focused instanceof HTMLElement && focused.matches('input, textarea')) focused.blur();
  },
  listen: (listener) => {
    const view = window.visualViewport;
    let known = 0;
    const tell = () => {
      if (!view) return;
      const seen = view.height * view.scale;
      const isOpen = window.innerHeight - seen > LOWEST_KEYBOARD;
      // The browser may have moved the page up by itself, away from under the keyboard.
      const height = isOpen ? Math.max(0, Math.round(window.innerHeight - seen - view.offsetTop)) : 0;
      if (height !== known) listener((known = height), window.innerHeight - height);
    };
    view?.addEventListener('resize', tell);
    view?.addEventListener('scroll', tell);
    return () => {
      view?.removeEventListener('resize', tell);
      view?.removeEventListener('scroll', tell);
    };
  },
};
