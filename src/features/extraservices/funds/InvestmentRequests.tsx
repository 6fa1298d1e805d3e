/*
 * Lists the requests made for one fund, turned into transaction rows by requestRow. Loading,
 * failure and the empty list are all handled by InvestmentsInvoices.
 */
import { useCallback } from 'react';
import { PaymentLayout } from '@/components';
import { useCurrent } from '@/core/hooks/useCurrent';
import type { ScreenProps } from '@/core/navigation/routeNames';
import { recordsIn } from '@/core/util/records';
import { InvestmentApi } from './api';
import { InvestmentsInvoices } from './InvestmentsInvoices';
import { requestRow } from './rows';

export const InvestmentRequests = ({ route }: ScreenProps<'investmentRequests'>) => {
  const { dsCode } = route.params;
  // The loader stays the same function until dsCode changes; written without useCallback, it would
  // be a new one at each render.
  const requests = useCurrent(
    useCallback(async () => recordsIn((await InvestmentApi.investments(dsCode)).data.result).map(requestRow), [dsCode]),
  );
  return (
    <PaymentLayout title="لیست درخواست‌ها" hasBack activeScroll={false}>
      <InvestmentsInvoices rows={requests} name="فهرست درخواست‌ها" emptyMessage="درخواستی جهت نمایش وجود ندارد." />
    </PaymentLayout>
  );
};
