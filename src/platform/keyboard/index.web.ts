import type { Keyboard } from './types';

// A browser doesn't tell about the keyboard, only how much of the page is left to see. Its own bars take less than this.
const LOWEST_KEYBOARD = 120;

export const keyboard: Keyboard = {
  dismiss: () => document.activeElement instanceof HTMLElement && document.activeElement.blur(),
  listen: (listener) => {
    const view = window.visualViewport;
    let known = 0;
    const tell = () => {
      const covered = view ? window.innerHeight - view.height * view.scale : 0;
      const height = covered > LOWEST_KEYBOARD ? Math.round(covered) : 0;
      if (height !== known) listener((known = height));
    };
    view?.addEventListener('resize', tell);
    return () => view?.removeEventListener('resize', tell);
  },
};
