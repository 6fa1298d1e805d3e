import type { ToTop } from './toTop.types';

// Without animation: WebKit loses a smooth scroll that begins while the page is being shown. The page then stayed
// scrolled down, or was painted in the wrong place. In the next frame, because scrolling makes the browser lay out the
// page at once, and what else changes as the page opens would have it done twice.
export const toTop: ToTop = (scroller) =>
  void requestAnimationFrame(() => scroller?.scrollTo({ x: 0, y: 0, animated: false }));
