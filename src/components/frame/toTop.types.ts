import type { ScrollView } from 'react-native';

/** Scrolls a page that is just being shown again to its top. */
export type ToTop = (scroller: ScrollView | null) => void;
