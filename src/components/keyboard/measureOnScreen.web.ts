import type { HostInstance } from 'react-native';

/** Measures from the same edge as the keyboard's top. In browsers, `measure` ignores transforms. */
export const measureOnScreen = (view: HostInstance | null | undefined, take: (top: number, bottom: number) => void) =>
  view?.measureInWindow((_x, y, _width, height) => take(y, y + height));
