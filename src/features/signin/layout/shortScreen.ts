import { height } from '@/core/constants/device';

/** On a small phone the sheets of a sign-in have less air, so that all of a step is in sight. */
export const IS_SHORT_SCREEN = height < 700;
