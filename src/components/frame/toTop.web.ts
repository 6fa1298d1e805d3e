import type { ToTop } from './toTop.types';

// WebKit loses a smooth scroll that begins as the page is shown: it stayed scrolled down, or was drawn where it wasn't.
export const toTop: ToTop = (scroller) => scroller?.scrollTo({ x: 0, y: 0, animated: false });
