import type { View } from 'react-native';

/** Scrolls a note into view. On phones the page keeps the line below the focused field in view by itself. */
export const showWhole = (_note: View | null): void => undefined;
