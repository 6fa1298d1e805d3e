import { useCallback } from 'react';
import { useLoad } from '@/core/hooks/useLoad';
import { recordsIn } from '@/core/util/records';
import { PaymentApi } from '../api';

/** The packages that this operator sells. */
export function usePackages(operator: string | undefined) {
  const {
    data: list = [],
    loading,
    failed,
    reload,
  } = useLoad(
    useCallback(async () => {
      if (!operator) return [];
      return recordsIn((await PaymentApi.inqueryPackageCharge({ operatorCode: operator })).data.packageDetailsList);
    }, [operator]),
  );
  return { list, loading: !!operator && loading, failed, reload };
}
