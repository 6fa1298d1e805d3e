import { AccessibilityInfo } from 'react-native';
import type { Focus } from './focus.types';

export const focus: Focus = {
  // A phone's screen reader restores the focus by itself.
  remember: () => () => undefined,
  moveInto: (view) => view && AccessibilityInfo.sendAccessibilityEvent(view, 'focus'),
};
