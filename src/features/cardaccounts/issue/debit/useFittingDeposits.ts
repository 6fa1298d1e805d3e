import { useCallback } from 'react';
import { useSources } from '@/components';
import { useCurrent } from '@/core/hooks/useCurrent';
import { changes } from '@/core/net/changes';
import type { ListPair } from '@/core/types/common';
import type { Deposit } from '@/core/types/deposit';
import { CardIssueApi } from '../api';
import { depositsIn } from '../depositsIn';

/**
 * The deposits that can have a card of this type. The previous page passes the ones that it has loaded; after a payment
 * they are loaded again.
 */
export function useFittingDeposits(type: string, found?: ListPair<Deposit>) {
  const all = useSources('NORMAL_TRANSFER', !found);
  const { data, loading, failed, reload } = useCurrent(
    useCallback(async () => {
      if (!found || !changes.isOutdated(found)) return found;
      return depositsIn((await CardIssueApi.inquiryCardIssueRequest({ type })).data);
    }, [type, found]),
  );
  return found ? { deposits: data, loading, failed: failed && !loading, reload } : all;
}
