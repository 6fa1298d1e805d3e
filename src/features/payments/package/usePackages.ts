import { useCallback } from 'react';
import { useLoad } from '@/core/hooks/useLoad';
import { recordsIn } from '@/core/util/records';
import { PaymentApi } from '../api';

/** What this operator sells. The list is empty, never another operator's, while its answer is missing. */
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
