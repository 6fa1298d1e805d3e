import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { DepositList } from '@/components/datalist/DepositList';
import { NoDeposit } from '@/components/empty/NoDeposit';
import { CustomText } from '@/components/text/CustomText';
import { BUTTON_TYPES } from '@/core/constants/inputs';
import type { Deposit } from '@/core/types/deposit';
import { SPACE_AROUND } from '@/theme/sizes';
import type { Sources } from './useSources';

interface Props {
  sources: Sources;
  onPress: (deposit: Deposit) => void;
}

/** What a sheet shows of the deposits to choose from, also while they are on their way and when they don't come. */
export const SourceList = ({ sources: { deposits, failed, reload }, onPress }: Props) => {
  useEffect(() => {
    if (failed) void reload();
    // eslint-disable-next-line react-hooks/exhaustive-deps -- once for each opening; then the customer decides
  }, []);

  if (failed) {
    return (
      <View role="alert" style={styles.failure}>
        <CustomText textMessage="فهرست سپرده‌ها دریافت نشد." />
        <Button type={BUTTON_TYPES.secondary} buttonLabel="تلاش مجدد" onSubmit={reload} wrapperStyle={styles.again} />
      </View>
    );
  }
  if (deposits && !deposits.favoriteItems.length && !deposits.otherItems.length) {
    return <NoDeposit />;
  }
  return (
    <DepositList
      deposits={deposits}
      onPress={(_number, deposit) => onPress(deposit)}
      style={styles.list}
      contentStyle={styles.content}
    />
  );
};

const styles = StyleSheet.create({
  failure: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: SPACE_AROUND.medium },
  again: { minWidth: 160 },
  list: { flex: 1 },
  content: { padding: SPACE_AROUND.medium },
});
