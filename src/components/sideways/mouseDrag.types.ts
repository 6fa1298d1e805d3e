import type { ScrollView } from 'react-native';

/** Lets a mouse drag the row as a finger does; with an `interval` it comes to rest at a multiple of it. Gives what ends that. */
export type MouseDrag = (row: ScrollView | null, interval: number | undefined) => (() => void) | undefined;
