import { Dimensions } from 'react-native';
import type { Metrics } from 'react-native-safe-area-context';

// Without these values the library shows nothing until it has measured the page, after the first render.
export const initialMetrics: Metrics = {
  frame: { x: 0, y: 0, ...Dimensions.get('window') },
  // eslint-disable-next-line no-restricted-syntax -- the library's names for the window's own edges
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
