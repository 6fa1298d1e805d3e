import type { MouseDrag } from './mouseDrag.types';

/** A hand that clicks moves less than this. */
const SLIP = 6;
/** A drag by this share of a page turns it. */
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
    // The browser would pull the row back to its page at every step.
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

  // A drag ends with a click on whatever lies under the mouse. One made by the keyboard has no `detail`.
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
