import { useEffect, useEffectEvent, useState, type RefObject } from 'react';
import { useIsMounted } from '@/core/hooks/useIsMounted';
import { files } from '@/platform/files';
import type { CameraHandle } from './types';

const LONGEST_MS = 20_000;
const SHORTEST_MS = 10_000;
const TICK_MS = 200;

/**
 * Records one video of ten to twenty seconds, measured by the clock, so that it gets no longer on a slow device. A
 * recording that is still running when the screen is unmounted is discarded.
 */
export function useRecording(camera: RefObject<CameraHandle | null>, onRecorded: (uri: string) => Promise<unknown>) {
  const [start, setStart] = useState<number>();
  const [passed, setPassed] = useState(0);
  const [failed, setFailed] = useState(false);
  const isMounted = useIsMounted();
  const isRecording = start !== undefined;

  const tick = useEffectEvent((since: number) => {
    const now = Math.min(Date.now() - since, LONGEST_MS);
    setPassed(now);
    if (now >= LONGEST_MS) camera.current?.stopRecording();
  });

  useEffect(() => {
    if (start === undefined) return;
    const clock = setInterval(() => tick(start), TICK_MS);
    return () => clearInterval(clock);
  }, [start]);

  const record = async () => {
    const handle = camera.current;
    if (!handle || isRecording) return;
    setFailed(false);
    setPassed(0);
    setStart(Date.now());
    const uri = await handle.record().catch(() => undefined);
    setStart(undefined);
    if (!uri) {
      setPassed(0);
      setFailed(true);
    } else if (!isMounted.current) files.discard(uri);
    else if (await onRecorded(uri)) setPassed(0);
  };

  return {
    isRecording,
    /** The share of the time that is left, from 1 to 0. */
    remaining: 1 - passed / LONGEST_MS,
    mayStop: isRecording && passed >= SHORTEST_MS,
    failed,
    record,
    stop: () => camera.current?.stopRecording(),
  };
}
