/*
 * Takes the distance from `locationX` of the field's own `onPress`.
 */
import type { PressedAt } from './pressedAt.types';

export const pressedAt: PressedAt = (listener) => ({ onPress: ({ nativeEvent }) => listener(nativeEvent.locationX) });
