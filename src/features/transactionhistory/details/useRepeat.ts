import { useNavigation } from '@react-navigation/native';
import { TRANSFER_TYPE } from '@/core/constants/transfers';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { isTransfer } from '../receipt/configReceipt';
import { changeSourceFormat, getContactType } from '../receipt/parties';
import { withExpiry } from '../receipt/withExpiry';
import type { TransactionDetail } from '../types';
import { createData } from './createData';

/**
 * Opens the final check for the same top-up or transfer again. The function is undefined if the record lacks data for
 * that.
 */
export function useRepeat(record: TransactionDetail) {
  const navigation = useNavigation();
  const { source, destination, pureAmount: amount, pureType } = record;
  const topUp = pureType === TRANSFER_TYPE.charge ? createData(record) : undefined;

  const [repeatTransfer, isRepeating] = useLockedRequest(async () => {
    if (topUp) return navigate(ROUTE_NAMES.paymentFinalCheck, topUp);
    if (!source?.number || !destination?.number || !amount) return;
    const payer = await withExpiry(changeSourceFormat(source));
    if (!navigation.isFocused()) return;
    const contactType = getContactType(pureType || destination.contactType);
    navigate(ROUTE_NAMES.finalCheck, { amount, source: payer, destination: { ...destination, contactType }, pureType });
  });

  const canRepeat = topUp ?? (source?.number && destination?.number && amount && isTransfer(pureType));
  return [canRepeat ? repeatTransfer : undefined, isRepeating] as const;
}
