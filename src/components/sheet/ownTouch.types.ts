import type { GestureResponderEvent } from 'react-native';

/** Whether a drag belongs to the sheet's contents, to scroll or select text, and must not move the sheet. */
export type IsOwnTouch = (event: GestureResponderEvent) => boolean;
