import { NavigationContext } from '@react-navigation/native';
import { use } from 'react';
import { session } from '@/core/session';
import { LayerKey } from './LayerKey';
import { stack } from './stack';

/**
 * Returns a function that tells whether the component's sheet, dialog or page is the one that the customer is using
 * now. A second tap, or a button that reacts a moment after its press, can come when that layer or page has already
 * been closed, left or covered.
 */
export function useIsInFront() {
  const layer = use(LayerKey);
  const screen = use(NavigationContext);
  return () =>
    layer === undefined || (layer === stack.topKey() && !session.isLocked() && screen?.isFocused() !== false);
}
