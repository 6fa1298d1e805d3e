import { useCallback } from 'react';
import { useCurrent } from '@/core/hooks/useCurrent';
import { useLoad } from '@/core/hooks/useLoad';
import { useReturn } from '@/core/hooks/useReturn';
import { hasContent } from '@/core/net/errors';
import { unreadableAnswer } from '@/core/net/failures';
import type { Id } from '@/core/types/common';
import { isRecord, recordsIn } from '@/core/util/records';
import { InvestmentApi } from './api';
import { statementRow } from './rows';

export type FundState = ReturnType<typeof useFund>;

/**
 * An answer without figures counts as a failure: otherwise the skeleton would never end, and an open fund would be
 * called closed.
 */
const getStats = async (dsCode: Id) => {
  const response = await InvestmentApi.investmentsStats(dsCode);
  const { data } = response;
  if (!isRecord(data) || !hasContent(data)) throw unreadableAnswer(response);
  return data;
};

/**
 * Prices, units and statement of a fund. They are loaded in parallel, and again whenever the customer returns to the
 * page: the bank confirms orders later.
 */
export function useFund(dsCode: Id) {
  const stats = useLoad(useCallback(() => getStats(dsCode), [dsCode]));
  const licences = useCurrent(
    useCallback(async () => recordsIn((await InvestmentApi.investmentsLicenses(dsCode)).data.inquiryResult), [dsCode]),
  );
  const statement = useCurrent(
    useCallback(
      async () => recordsIn((await InvestmentApi.investmentsStatements(dsCode)).data.result).map(statementRow),
      [dsCode],
    ),
  );
  useReturn(stats.reload);
  useReturn(licences.reload);
  useReturn(statement.reload);
  return { stats, licences, statement };
}
