import type { GestureResponderEvent } from 'react-native';

/** Whether what lies in the sheet needs a drag for itself. */
export type IsOwnTouch = (event: GestureResponderEvent) => boolean;
