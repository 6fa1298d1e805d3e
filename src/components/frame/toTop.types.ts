import type { ScrollView } from 'react-native';

/** Scrolls a page to its top at the moment when it is shown again. */
export type ToTop = (scroller: ScrollView | null) => void;
