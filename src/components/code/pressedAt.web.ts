import type { PressedAt } from './pressedAt.types';

// The browser's text field knows no `onPress`.
export const pressedAt: PressedAt = (listener) => ({ onClick: ({ nativeEvent }) => listener(nativeEvent.offsetX) });
