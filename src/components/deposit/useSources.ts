/*
 * Loads the two lists of deposits for a type of payment and reports how the loading stands.
 */
import { useState } from 'react';
import { transferCalls, type SourceType } from '@/core/net/transferCalls';
import type { ListPair } from '@/core/types/common';
import type { Deposit } from '@/core/types/deposit';
import { recordsIn } from '@/core/util/records';
import { useCurrent } from '@/core/hooks/useCurrent';

export interface Sources {
  deposits?: ListPair<Deposit>;
  loading: boolean;
  failed: boolean;
  reload: () => Promise<void>;
}

const loadDeposits = async (type: SourceType): Promise<ListPair<Deposit>> => {
  const { data } = await transferCalls.getResource(type);
  // Both halves become lists here, so users of a loaded pair can read their lengths directly.
  return { favoriteItems: recordsIn(data.favoriteItems), otherItems: recordsIn(data.otherItems) };
};

/** The deposits from which the customer can pay. `type` and `wanted` are read on the first render only. */
export const useSources = (type: SourceType = 'NORMAL_TRANSFER', wanted = true): Sources => {
  // `useState` calls the outer function once and keeps the inner one, so `load` stays the same
  // function at each render. If the deposits aren't wanted it resolves to undefined without a
  // request.
  const [load] = useState(() => async () => (wanted ? loadDeposits(type) : undefined));
  const { data: deposits, loading, failed, reload } = useCurrent(load);
  // Unwanted deposits never count as loading, and an earlier failure is hidden while a new attempt
  // runs.
  return { deposits, loading: wanted && loading, failed: failed && !loading, reload };
};
