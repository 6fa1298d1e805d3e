import { useState } from 'react';
import { front } from './front';
import type { UseUnseen } from './unseen.types';

export const useUnseen: UseUnseen = (ms) => {
  const [mountedAt] = useState(() => performance.now());
  return {
    onStartShouldSetResponderCapture: () => front.isNew(ms, mountedAt),
    // A list can be scrolled all the same.
    onShouldBlockNativeResponder: () => false,
  };
};
