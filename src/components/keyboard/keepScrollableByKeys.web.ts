import type { ScrollView } from 'react-native';

const CONTROLS = ':is(a[href], button, input, textarea, [tabindex]):not([tabindex="-1"], :disabled)';

/**
 * Arrow keys scroll only an element that has the focus or contains it, so a long page without any control becomes a tab
 * stop itself.
 */
export const keepScrollableByKeys = (scroller: ScrollView | null): void => {
  const page = scroller?.getScrollableNode() as HTMLElement | undefined;
  if (!page) return;
  if (page.scrollHeight > page.clientHeight && !page.querySelector(CONTROLS)) page.tabIndex = 0;
  else page.removeAttribute('tabindex');
};
