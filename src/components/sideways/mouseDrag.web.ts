import type { MouseDrag } from './mouseDrag.types';

/** A mouse that moves less than this between press and release has clicked, not dragged. */
const SLIP = 6;
/** Dragging by this share of a page's width turns to the next page. */
const TURN = 0.15;

export const mouseDrag: MouseDrag = (scroller, interval) => {
  const row = scroller?.getScrollableNode() as HTMLElement | undefined;
  if (!row) return undefined;
  const listening = new AbortController();
  const { signal } = listening;
  let grip: { x: number; scrolled: number } | undefined;
  let isDragged = false;

  const take = ({ pointerType, button, clientX }: PointerEvent) => {
    isDragged = false;
    if (pointerType === 'mouse' && button === 0) grip = { x: clientX, scrolled: row.scrollLeft };
  };

  const move = ({ clientX }: PointerEvent) => {
    if (!grip || (!isDragged && Math.abs(clientX - grip.x) < SLIP)) return;
    isDragged = true;
    // Otherwise the browser would snap the row back to its page at each move.
    row.style.scrollSnapType = 'none';
    row.scrollLeft = grip.scrolled - (clientX - grip.x);
  };

  const release = () => {
    if (grip && isDragged && interval) {
      const ahead = Math.sign(row.scrollLeft - grip.scrolled) * (0.5 - TURN);
      scroller?.scrollTo({ x: Math.round(row.scrollLeft / interval + ahead) * interval, animated: true });
    }
    grip = undefined;
  };

  // After a drag, the browser sends a click to the element under the mouse. A click from the keyboard has a `detail` of
  // 0.
  const dropClick = (click: MouseEvent) => {
    if (isDragged && click.detail) click.stopPropagation();
  };

  row.addEventListener('pointerdown', take, { signal });
  row.addEventListener('click', dropClick, { signal, capture: true });
  window.addEventListener('pointermove', move, { signal });
  for (const end of ['pointerup', 'pointercancel']) window.addEventListener(end, release, { signal });
  for (const own of ['dragstart', 'selectstart'])
    row.addEventListener(own, (event) => grip && event.preventDefault(), { signal });
  for (const other of ['wheel', 'touchstart', 'keydown'])
    row.addEventListener(other, () => (row.style.scrollSnapType = ''), { signal, passive: true });
  return () => listening.abort();
};
