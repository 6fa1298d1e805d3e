import type { NativeScrollEvent } from 'react-native';

/** How far a row was scrolled from its first page, which stands at the right. */
export type Scrolled = (
  event: Pick<NativeScrollEvent, 'contentOffset' | 'contentSize' | 'layoutMeasurement'>,
) => number;
