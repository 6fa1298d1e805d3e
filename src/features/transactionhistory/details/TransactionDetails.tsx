import { useCallback } from 'react';
import { StyleSheet } from 'react-native';
import { ErrorWidgetContainer, TransferLayout } from '@/components';
import { useLoad } from '@/core/hooks/useLoad';
import type { ScreenProps } from '@/core/navigation/routeNames';
import { SPACE_AROUND } from '@/theme/sizes';
import type { TransactionDetailsParams } from '../types';
import { getDetails } from './getDetails';
import { Skeletons } from './Skeletons';
import { TransactionPage } from './TransactionPage';

const NO_TRANSACTION: TransactionDetailsParams = {};

/** The page of a past transaction. */
export function TransactionDetails({ route: { params = NO_TRANSACTION } }: ScreenProps<'transactionDetails'>) {
  const { data: record, loading, reload } = useLoad(useCallback(() => getDetails(params), [params]));

  if (record) return <TransactionPage params={params} record={record} />;
  if (loading) return <Skeletons hasMenu={Boolean(params.isTavoro)} hasBalance={Boolean(params.balance)} />;
  return (
    <TransferLayout header headerContent={false} hasBack headerTitle={params.title}>
      <ErrorWidgetContainer missing="جزئیات تراکنش" getData={reload} style={styles.error} />
    </TransferLayout>
  );
}

const styles = StyleSheet.create({
  error: { margin: SPACE_AROUND.medium, paddingBottom: SPACE_AROUND.medium },
});
