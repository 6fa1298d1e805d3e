import { useCallback } from 'react';
import { DaySkeleton, FlatList, MyTransactions } from '@/components';
import { useCurrent } from '@/core/hooks/useCurrent';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import type { Id } from '@/core/types/common';
import { CardsApi } from '../../api';
import type { CreditPeriod } from '../../types';
import { LoadFailed } from '../LoadFailed';
import { generatePeriodData, periodName } from './invoiceRows';
import { SectionTitle } from './SectionTitle';

const open = (period?: CreditPeriod) =>
  period && navigate(ROUTE_NAMES.creditCardInvoices, { periodInvoices: period, title: periodName(period) });

/** A credit card's invoice periods. */
export const PeriodOfCreditCard = ({ id }: { id: Id }) => {
  const { data, loading, reload } = useCurrent(
    useCallback(async () => generatePeriodData((await CardsApi.getCreditCardInvoices(id)).data), [id]),
  );
  if (loading) return <DaySkeleton />;
  if (!data) return <LoadFailed missing="فهرست دوره‌ها" retry={reload} />;
  return (
    <FlatList.SectionList
      data={data}
      renderSectionHeader={({ section }) => (
        <SectionTitle title={section.title} onOpen={() => open(section.data[0]?.period)} />
      )}
      renderItem={({ item }) => <MyTransactions item={item} hasHours={false} icon={false} />}
      stickySectionHeadersEnabled
      left={52}
    />
  );
};
