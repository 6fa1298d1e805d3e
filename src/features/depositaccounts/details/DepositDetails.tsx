import { StyleSheet, View } from 'react-native';
import { AccountBar, AccountHead, ErrorWidgetContainer } from '@/components';
import type { ScreenProps } from '@/core/navigation/routeNames';
import { Colors } from '@/theme/colors';
import { SPACE_AROUND } from '@/theme/sizes';
import { DepositDetailsContainer } from './DepositDetailsContainer';
import { useDepositDetail } from './useDepositDetail';

const Page = ({ accountNumber }: { accountNumber: string }) => {
  const { deposit, failed, reload } = useDepositDetail(accountNumber);
  if (deposit) return <DepositDetailsContainer deposit={deposit} reload={reload} />;
  return (
    <>
      <AccountBar loading={!failed} number={accountNumber} />
      {failed ? (
        <ErrorWidgetContainer text="اطلاعات سپرده دریافت نشد." getData={reload} style={styles.failure} />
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
  failure: { margin: SPACE_AROUND.medium },
});
