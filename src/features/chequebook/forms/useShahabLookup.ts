import { useEffect, useState } from 'react';
import { reportUnlessTold } from '@/core/net/errors';
import { ChequeApi } from '../api';
import { isReceiverId, type ChequeValues } from './rules';

type Receiver = Pick<ChequeValues, 'receiverName' | 'shahabId'>;

/**
 * Asks for the receiver's name and Shahab code as soon as their identifier is complete. Both fields are read-only,
 * except one that the bank's answer leaves empty. An answer is ignored if the identifier or the type has changed since.
 */
export function useShahabLookup(
  { nationalCode, customerType }: Pick<ChequeValues, 'nationalCode' | 'customerType'>,
  fill: (receiver: Receiver) => void,
) {
  const type = customerType?.id;
  const question = isReceiverId(nationalCode, type) ? `${type}:${nationalCode}` : undefined;
  const [locks, setLocks] = useState({ isNameLocked: true, isShahabLocked: true });
  const [answered, setAnswered] = useState<string>();

  useEffect(() => {
    if (!question) return undefined;
    let isCurrent = true;
    void ChequeApi.getShahabId(nationalCode)
      .catch(reportUnlessTold)
      .then((response) => {
        if (!isCurrent) return;
        const { firstName, lastName, shahabCode } = response?.data ?? {};
        fill({
          receiverName: firstName ? [firstName, lastName].filter(Boolean).join(' ') : '',
          shahabId: shahabCode ?? '',
        });
        setLocks({ isNameLocked: Boolean(firstName), isShahabLocked: !response || Boolean(shahabCode) });
        setAnswered(question);
      });
    return () => {
      isCurrent = false;
      setAnswered(undefined);
    };
  }, [question, nationalCode, fill]);

  return { ...locks, isRunning: question !== undefined && answered !== question };
}
