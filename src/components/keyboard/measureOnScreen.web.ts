import type { HostInstance } from 'react-native';

/**
 * Measures where a view is on the screen, from the same edge as the keyboard's position. In browsers, `measure` would
 * ignore transforms.
 */
export const measureOnScreen = (view: HostInstance | null | undefined, take: (top: number, bottom: number) => void) =>
  view?.measureInWindow((_x, y, _width, height) => take(y, y + height));
