import { lazyScreen } from '@/core/navigation/lazyScreen';

export type { SetupValues } from './automatic/setup';
export type { DefaultValues } from './types';

export const SetupFormSheet = lazyScreen(async () => ({
  default: (await import('./automatic/SetupFormSheet')).SetupFormSheet,
}));
