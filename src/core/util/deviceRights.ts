import { rights } from '@/platform/rights';
import type { Right, RightTo } from '@/platform/rights/types';

const isGranted = ({ status }: Right) => status === 'granted';

/**
 * Gets the permissions that a screen needs. `ask` is called only when one is missing: it tells the customer why the app
 * needs it, and calls `request` when they agree.
 */
const permissionFor =
  (...needed: readonly RightTo[]) =>
  async (ask: (request: () => Promise<void>) => void, onGranted?: () => void, onDenied?: () => void) => {
    const now = await Promise.all(needed.map(rights.status));
    if (now.every(isGranted)) return onGranted?.();

    ask(async () => {
      const answers: Right[] = [];
      // The system shows one prompt at a time.
      for (const right of needed) answers.push(await rights.request(right));
      if (answers.every(isGranted)) onGranted?.();
      if (!answers.some(({ status }) => status === 'denied')) return;
      onDenied?.();
      await rights.openSettings();
    });
  };

export const getCameraAndMicrophonePermission = permissionFor('camera', 'microphone');
export const getCameraPermission = permissionFor('camera');
export const getMicrophonePermission = permissionFor('microphone');
