import type { HostInstance } from 'react-native';

/**
 * Measures where a view is on the screen, from the same edge as the keyboard's position. On Android, `measureInWindow`
 * would measure from below the status bar.
 */
export const measureOnScreen = (view: HostInstance | null | undefined, take: (top: number, bottom: number) => void) =>
  view?.measure((_x, _y, _width, height, _pageX, pageY) => take(pageY, pageY + height));
