import { lazyScreen } from '@/core/navigation/lazyScreen';

export { dayToEpoch, epochToDay, todayInShamsi } from './automatic/days';
export { FIELDS, PERIODS } from './automatic/fields';
export type { SetupValues } from './automatic/setup';
export { billValidator } from './automatic/validators';
export type { DefaultValues } from './types';

export const SetupFormSheet = lazyScreen(async () => ({
  default: (await import('./automatic/SetupFormSheet')).SetupFormSheet,
}));
