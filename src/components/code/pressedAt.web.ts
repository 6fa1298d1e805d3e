import type { PressedAt } from './pressedAt.types';

// React Native Web's text field has no `onPress`.
export const pressedAt: PressedAt = (listener) => ({ onClick: ({ nativeEvent }) => listener(nativeEvent.offsetX) });
