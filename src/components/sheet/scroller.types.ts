import type { GestureResponderEvent } from 'react-native';

/** Whether the touch lies on something that scrolls up and down. */
export type IsOnScroller = (event: GestureResponderEvent) => boolean;
