import type { ScrollView } from 'react-native';

/**
 * Lets the customer drag a row with the mouse as with a finger. With an `interval`, the row stops at a multiple of it.
 * Returns a function that removes the listeners.
 */
export type MouseDrag = (row: ScrollView | null, interval: number | undefined) => (() => void) | undefined;
