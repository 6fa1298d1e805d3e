import { useState } from 'react';
import { transferCalls, type SourceType } from '@/core/net/transferCalls';
import type { ListPair } from '@/core/types/common';
import type { Deposit } from '@/core/types/deposit';
import { useLoad } from '@/core/hooks/useLoad';

export interface Sources {
  deposits?: ListPair<Deposit>;
  loading: boolean;
  failed: boolean;
  reload: () => Promise<void>;
}

/** The deposits from which the customer can pay. What they are for, and whether they are wanted, is read at the first drawing. */
export const useSources = (type: SourceType = 'NORMAL_TRANSFER', wanted = true): Sources => {
  const [load] = useState(() => async () => (wanted ? (await transferCalls.getResource(type)).data : undefined));
  const { data: deposits, loading, failed, reload } = useLoad(load);
  return { deposits, loading: wanted && loading, failed: failed && !loading, reload };
};
