import { useCallback } from 'react';
import { useLoad } from '@/core/hooks/useLoad';
import { useAppSelector } from '@/core/statestore/store';
import { numberToDebit } from '../account';
import { reasonsIn } from '../amount/rules';
import { findType, getWage } from '../amount/transferTypes';
import { TransferApi } from '../api';
import type { FinalCheckParams, PaymentReason } from '../types';
import { isCardToCard, isReasonRequired, typeOf } from './rules';

/**
 * The reasons, the transfer type's name and the fee. The amount screen passes them; for a repeated transfer they have to
 * be loaded.
 */
export function useTerms(params: FinalCheckParams) {
  const { reasons: given, amount, fee, source, destination, transferType } = params;
  const configured = useAppSelector((state) => state.transfer.transferReasons);
  const { data: limits } = useLoad(
    useCallback(async () => {
      if (given) return undefined;
      const pair = { destination: destination.number, source: numberToDebit(source) };
      return (await TransferApi.getTransferLimitation(pair)).data;
    }, [given, source, destination]),
  );

  const fetched = reasonsIn(limits)?.map(({ id, title }) => ({ id, title }));
  const offered = isCardToCard(params) ? undefined : (given ?? fetched);
  const reasons: readonly PaymentReason[] = offered?.length ? offered : configured;
  const found = findType(typeOf(params), limits);
  const type = transferType ?? found;

  return {
    reasons,
    typeLabel: type?.title ?? '',
    fee: fee ?? (found && getWage(Number(amount), found.wage)),
    needsReason: isReasonRequired(params, type ? type.reasonDescriptionRequired : null),
  };
}
