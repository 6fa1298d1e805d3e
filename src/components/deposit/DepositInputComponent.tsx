/*
 * Loads deposits if asked to, passes them to the screen and draws the field with their loading and
 * error state. The selection and the reaction to a press stay with the screen.
 */
import { useEffect, useEffectEvent } from 'react';
import type { SourceType } from '@/core/net/transferCalls';
import type { ListPair } from '@/core/types/common';
import type { Deposit } from '@/core/types/deposit';
import { DepositField, type DepositFieldProps } from './DepositField';
import { useSources } from './useSources';

interface Props extends DepositFieldProps {
  /** Loads the deposits. */
  getResource?: boolean;
  sourceType?: SourceType;
  /**
   * Called again when a reload brings a new list.
   */
  getDeposits?: (deposits: ListPair<Deposit>) => void;
}

/** Only the field, for a screen that shows the deposits in its own sheet. */
export const DepositInputComponent = ({ getResource = false, sourceType, getDeposits, ...field }: Props) => {
  const sources = useSources(sourceType, getResource);
  const { deposits } = sources;
  // An effect event calls the latest `getDeposits` without being a dependency, so a screen that
  // passes a new function at each render isn't told the same list again.
  const tell = useEffectEvent((loaded: ListPair<Deposit>) => getDeposits?.(loaded));
  useEffect(() => {
    if (deposits) tell(deposits);
  }, [deposits]);
  return <DepositField {...field} sources={sources} />;
};
