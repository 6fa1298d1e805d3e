/*
 * Does nothing for any argument; only the web variant changes tab stops.
 */
import type { ScrollView } from 'react-native';

export const keepScrollableByKeys = (_scroller: ScrollView | null): void => undefined;
