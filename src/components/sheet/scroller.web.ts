import type { IsOnScroller } from './scroller.types';

const scrolls = (element: Element) =>
  element.scrollHeight > element.clientHeight && /auto|scroll/.test(getComputedStyle(element).overflowY);

export const isOnScroller: IsOnScroller = ({ target }) => {
  let element: Element | null = target instanceof Element ? target : null;
  while (element && !scrolls(element)) element = element.parentElement;
  return element !== null;
};
