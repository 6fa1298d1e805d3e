import { NavigationContext } from '@react-navigation/native';
import { use } from 'react';
import { session } from '@/core/session';
import { LayerKey } from './LayerKey';
import { stack } from './stack';

/**
 * Tells at the moment of asking whether the component's sheet, dialog or page is the one that the customer uses. A
 * second tap, or a button that acts a moment after its press, can come when that has been closed, left or covered.
 */
export function useIsInFront() {
  const layer = use(LayerKey);
  const screen = use(NavigationContext);
  return () =>
    layer === undefined || (layer === stack.topKey() && !session.isLocked() && screen?.isFocused() !== false);
}
