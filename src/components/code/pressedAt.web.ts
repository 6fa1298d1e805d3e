import type { PressedAt } from './pressedAt.types';

// The library's text field for browsers has no `onPress`.
export const pressedAt: PressedAt = (listener) => ({ onClick: ({ nativeEvent }) => listener(nativeEvent.offsetX) });
