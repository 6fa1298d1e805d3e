import type { IsOwnTouch } from './ownTouch.types';

const scrolls = (element: Element) =>
  element.scrollHeight > element.clientHeight && /auto|scroll/.test(getComputedStyle(element).overflowY);

export const isOwnTouch: IsOwnTouch = ({ target, nativeEvent }) => {
  // Dragging with a mouse selects text.
  if ('type' in nativeEvent && nativeEvent.type === 'mousemove') return true;
  let element: Element | null = target instanceof Element ? target : null;
  while (element && !scrolls(element)) element = element.parentElement;
  return element !== null;
};
