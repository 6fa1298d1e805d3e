import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { DepositList } from '@/components/datalist/DepositList';
import { ErrorWidgetContainer } from '@/components/empty/ErrorWidgetContainer';
import { NoDeposit } from '@/components/empty/NoDeposit';
import { quietly } from '@/core/net/quietly';
import type { Deposit } from '@/core/types/deposit';
import { SPACE_AROUND } from '@/theme/sizes';
import type { Sources } from './useSources';

interface Props {
  sources: Sources;
  onPress: (deposit: Deposit) => void;
  final?: boolean;
}

/** The contents of a sheet of deposits, also while they are loading and when that has failed. */
export const SourceList = ({ sources: { deposits, failed, reload }, onPress, final }: Props) => {
  useEffect(() => {
    if (failed) void quietly(reload);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- retries once when the sheet opens; then the customer decides
  }, []);

  if (failed) {
    return <ErrorWidgetContainer missing="فهرست سپرده‌ها" getData={reload} style={styles.failure} />;
  }
  if (deposits && !deposits.favoriteItems.length && !deposits.otherItems.length) {
    return <NoDeposit />;
  }
  return (
    <DepositList
      deposits={deposits}
      final={final}
      onPress={(_number, deposit) => onPress(deposit)}
      style={styles.list}
      contentStyle={styles.content}
    />
  );
};

const styles = StyleSheet.create({
  failure: { margin: SPACE_AROUND.medium },
  list: { flex: 1 },
  content: { padding: SPACE_AROUND.medium },
});
