import { useEffect, useRef } from 'react';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { showToast } from '@/core/toast';
import type { Contact } from '@/core/types/contact';
import { numberOfRecord, toTransferSource, type SourceRecord } from '../account';
import { TransferApi } from '../api';

/**
 * Loads the limits for the source and the destination, then opens the amount screen. If the customer has begun to
 * choose another account meanwhile, nothing opens.
 */
export function useContinue(source: SourceRecord | null, destination: Contact | null, isChoosing: () => boolean) {
  const choice = useRef(0);
  useEffect(
    () => () => {
      choice.current += 1;
    },
    [source, destination],
  );

  return useLockedRequest(async () => {
    if (!source || !destination) return;
    const askedFor = choice.current;
    const { data: limitations } = await TransferApi.getTransferLimitation({
      destination: destination.number,
      source: numberOfRecord(source),
    });
    // Another choice has been made meanwhile, or the customer has left the tab, which clears both.
    if (askedFor !== choice.current || isChoosing()) return;
    if (!limitations?.limitations?.length) return showToast('خطا', 'امکان واریز به این مقصد وجود ندارد.');
    navigate(ROUTE_NAMES.amount, { limitations, destination, source: toTransferSource(source) });
  });
}
