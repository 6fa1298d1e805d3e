/*
 * Has the browser scroll just far enough, and skips null.
 */
import type { View } from 'react-native';

export const showWhole = (note: View | null): void =>
  (note as unknown as HTMLElement | null)?.scrollIntoView({ block: 'nearest' });
