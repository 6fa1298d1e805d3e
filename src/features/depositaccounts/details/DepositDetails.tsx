import { StyleSheet, View } from 'react-native';
import { AccountBar, AccountHead, GrayButton, Notice } from '@/components';
import type { ScreenProps } from '@/core/navigation/routeNames';
import { Colors } from '@/theme/colors';
import { DepositDetailsContainer } from './DepositDetailsContainer';
import { useDepositDetail } from './useDepositDetail';

const Page = ({ accountNumber }: { accountNumber: string }) => {
  const { deposit, failed, reload } = useDepositDetail(accountNumber);
  if (deposit) return <DepositDetailsContainer deposit={deposit} reload={reload} />;
  return (
    <>
      <AccountBar loading={!failed} number={accountNumber} />
      {failed ? (
        <Notice title="اطلاعات سپرده دریافت نشد." text="لطفا دوباره تلاش کنید.">
          <GrayButton label="تلاش مجدد" onPress={reload} style={styles.retry} />
        </Notice>
      ) : (
        <AccountHead loading />
      )}
    </>
  );
};

/** One deposit's page. The navigator reuses an open route for another deposit, hence the key. */
export const DepositDetails = ({ route: { params } }: ScreenProps<'depositDetail'>) => (
  <View style={styles.page}>
    <Page key={params.accountNumber} accountNumber={params.accountNumber} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  retry: { flex: 1 },
});
