import { useCallback, useEffect, useState } from 'react';
import { rights } from '@/platform/rights';

type Needed = 'camera' | 'microphone';

const ALLOWED = 'granted';
const LOOK_AGAIN_MS = 1000;

const isAllowed = async (to: Needed) => (await rights.status(to)).status === ALLOWED;
const askFor = async (to: Needed) => (await isAllowed(to)) || (await rights.request(to)).status === ALLOWED;

/**
 * Asks for permission to use the camera and, with sound, the microphone. `refused` is what the customer hasn't allowed.
 */
export function useCameraRights(withSound: boolean) {
  const [answer, setAnswer] = useState<typeof ALLOWED | Needed>();
  const refused = answer === ALLOWED ? undefined : answer;

  const askForAll = useCallback(async () => {
    for (const to of withSound ? (['camera', 'microphone'] as const) : (['camera'] as const)) {
      if (!(await askFor(to).catch(() => false))) return setAnswer(to);
    }
    setAnswer(ALLOWED);
  }, [withSound]);

  useEffect(() => {
    void askForAll();
  }, [askForAll]);

  // The customer changes permissions in the system's settings, outside the app, and no event tells of it.
  useEffect(() => {
    if (!refused) return;
    const look = async () => {
      if (await isAllowed(refused).catch(() => false)) await askForAll();
    };
    const clock = setInterval(() => void look(), LOOK_AGAIN_MS);
    return () => clearInterval(clock);
  }, [refused, askForAll]);

  /** Asks again or, if the system doesn't ask any more, opens its settings. */
  const askAgain = async () => {
    if (!refused) return;
    const { status, canAskAgain } = await rights
      .request(refused)
      .catch(() => ({ status: 'denied', canAskAgain: false }));
    if (status === ALLOWED) await askForAll();
    else if (!canAskAgain) await rights.openSettings();
  };

  return { isAllowed: answer === ALLOWED, refused, askAgain };
}
