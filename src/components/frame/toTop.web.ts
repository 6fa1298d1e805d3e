import type { ToTop } from './toTop.types';

// Without animation: WebKit loses a smooth scroll that begins while the page is being shown. The page then stayed
// scrolled down, or was painted in the wrong place.
export const toTop: ToTop = (scroller) => scroller?.scrollTo({ x: 0, y: 0, animated: false });
