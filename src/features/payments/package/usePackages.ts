import { useCallback } from 'react';
import { useLoad } from '@/core/hooks/useLoad';
import { recordsIn } from '@/core/util/records';
import { PaymentApi } from '../api';

/**
 * The packages that this operator sells. The list is empty while it is loading, so that it never shows another
 * operator's.
 */
export function usePackages(operator: string | undefined) {
  const { data, loading, failed, reload } = useLoad(
    useCallback(async () => {
      if (!operator) return undefined;
      const { packageDetailsList } = (await PaymentApi.inqueryPackageCharge({ operatorCode: operator })).data;
      return { operator, list: recordsIn(packageDetailsList) };
    }, [operator]),
  );
  const list = data && data.operator === operator ? data.list : [];
  return { list, loading: !!operator && loading, failed, reload };
}
