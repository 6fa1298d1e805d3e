import type { ScreenCapture } from './types';

export const screenCapture: ScreenCapture = { forbid: async () => undefined, allow: async () => undefined };
