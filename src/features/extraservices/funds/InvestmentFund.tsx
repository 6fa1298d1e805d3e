/*
 * Lists the investment funds and leads each one on: to its details if the customer is registered
 * in it, otherwise to the registration. The whole fund travels as the route params, so the next
 * screen can draw its title and links without loading them again.
 */
import { StyleSheet } from 'react-native';
import {
  EmptyScreen,
  ErrorWidgetContainer,
  FlatList,
  MenuRow,
  PaymentLayout,
  TourGuideAuxiliary,
  TourGuideElements,
} from '@/components';
import { useCurrent } from '@/core/hooks/useCurrent';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { recordsIn } from '@/core/util/records';
import { Images } from '@/theme/images';
import { InvestmentApi, type Fund } from './api';

/**
 * The keys are texts, hence the String() around dsCode in the lookup: a Map wouldn't match the
 * number 10915 with '10915'.
 */
const FUND_ICONS = new Map([['10915', 'investmentItem']]);

/**
 * Defined outside the component, so that useCurrent gets the same function at each render.
 */
const loadFunds = async () =>
  recordsIn((await InvestmentApi.investmentsFunds()).data).map((fund) => ({
    id: fund.dsCode,
    tourGuideElementName: TourGuideElements.investmentFund.funds,
    fund,
  }));

/**
 * A fund is disabled only by an explicit false; one that says nothing about it can be pressed.
 */
const FundRow = ({ item: { fund } }: { item: { fund: Fund } }) => (
  <MenuRow
    icon={FUND_ICONS.get(String(fund.dsCode)) ?? 'investmentsFund'}
    title={fund.title}
    subtitle={fund.description}
    disabled={fund.enabled === false}
    onPress={() => navigate(fund.registered ? ROUTE_NAMES.investmentFundDetail : ROUTE_NAMES.investmentRegister, fund)}
  />
);

export const InvestmentFund = () => {
  const { data: rows, loading, failed, reload } = useCurrent(loadFunds);

  // Used only when loading has ended without rows. A failed reload therefore leaves rows that are
  // already there in view instead of replacing them with the error.
  const instead = failed ? (
    <ErrorWidgetContainer missing="فهرست صندوق‌ها" getData={reload} />
  ) : (
    <EmptyScreen source={Images.fundEmpty} hasLottie={false} message="صندوقی جهت نمایش وجود ندارد." />
  );
  return (
    <PaymentLayout title="لیست صندوق‌های سرمایه‌گذاری" hasBack isLoading={loading} contentStyle={styles.content}>
      <TourGuideAuxiliary />
      <FlatList.CommonList data={rows} itemTemplate={FundRow} left={0} />
      {!loading && !rows?.length && instead}
    </PaymentLayout>
  );
};

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
});
