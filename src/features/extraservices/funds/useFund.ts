import { useCallback } from 'react';
import { useLoad } from '@/core/hooks/useLoad';
import { useReturn } from '@/core/hooks/useReturn';
import type { Id } from '@/core/types/common';
import { recordsIn } from '@/core/util/records';
import { InvestmentApi } from './api';
import { statementRow } from './rows';

export type FundState = ReturnType<typeof useFund>;

/** Prices, units and statement of a fund, loaded side by side, and anew at each return: an order changes them. */
export function useFund(dsCode: Id) {
  const stats = useLoad(useCallback(async () => (await InvestmentApi.investmentsStats(dsCode)).data || {}, [dsCode]));
  const licences = useLoad(
    useCallback(async () => recordsIn((await InvestmentApi.investmentsLicenses(dsCode)).data?.inquiryResult), [dsCode]),
  );
  const statement = useLoad(
    useCallback(
      async () => recordsIn((await InvestmentApi.investmentsStatements(dsCode)).data?.result).map(statementRow),
      [dsCode],
    ),
  );
  useReturn(stats.reload);
  useReturn(licences.reload);
  useReturn(statement.reload);
  return { stats, licences, statement };
}
