import { useEffect, useRef, useState } from 'react';
import { useIsMounted } from '@/core/hooks/useIsMounted';
import { files } from '@/platform/files';
import type { Step } from '../constants';
import type { MediaItem } from '../types';

export type Media = Partial<Record<Step, MediaItem>>;

/**
 * The captures that the bank has accepted, for the preview. Each file is deleted when a new one replaces it, and all
 * when the wizard closes.
 */
export function useMedia() {
  const [media, setMedia] = useState<Media>({});
  const onDevice = useRef(new Map<Step, string>());
  const isMounted = useIsMounted();

  useEffect(() => {
    const uris = onDevice.current;
    return () => uris.forEach((uri) => files.discard(uri));
  }, []);

  const keep = (step: Step, item: MediaItem) => {
    if (!isMounted.current) return files.discard(item.uri);
    const older = onDevice.current.get(step);
    if (older) files.discard(older);
    onDevice.current.set(step, item.uri);
    setMedia((before) => ({ ...before, [step]: item }));
  };

  return [media, keep] as const;
}
