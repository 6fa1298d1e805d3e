import { AccessibilityInfo } from 'react-native';
import type { Focus } from './focus.types';

export const focus: Focus = {
  // Phones find the way back by themselves.
  remember: () => () => undefined,
  moveInto: (view) => view && AccessibilityInfo.sendAccessibilityEvent(view, 'focus'),
};
