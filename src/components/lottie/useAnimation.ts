import { useEffect, useMemo, useState } from 'react';
import type { AnimationData, AnimationLoader } from '@/theme/animations';
import { harmless } from './harmless';
import type { AnimationSource } from './types';

/** Loaded animations, which are available at once the next time. */
const loaded = new WeakMap<AnimationLoader, AnimationData>();

// Files from the server aren't checked elsewhere. React Native's player would download the address in a `uri` field.
const isPlayable = (data: AnimationData) =>
  [data.fr, data.ip, data.op].every(Number.isFinite) && Array.isArray(data.layers) && !('uri' in data);

/** The data of a source; undefined while it is loading, if it can't be loaded, and if it isn't an animation. */
export function useAnimation(source: AnimationSource | undefined): {
  data: AnimationData | undefined;
  failed: boolean;
} {
  const [answer, setAnswer] = useState<{ to: AnimationLoader; failed: boolean }>();
  const fromBank = useMemo(
    () => (source && typeof source !== 'function' && isPlayable(source) ? harmless(source) : undefined),
    [source],
  );

  useEffect(() => {
    if (typeof source !== 'function' || loaded.has(source)) return;
    let current = true;
    const settle = (failed: boolean) => {
      if (current) setAnswer({ to: source, failed });
    };
    source().then(
      (file) => {
        loaded.set(source, file.default);
        settle(false);
      },
      () => settle(true),
    );
    return () => {
      current = false;
    };
  }, [source]);

  if (typeof source === 'function') return { data: loaded.get(source), failed: answer?.to === source && answer.failed };
  return { data: fromBank, failed: source !== undefined && !fromBank };
}
