/*
 * Brings together all that can be seen and done for one fund: figures, menu, notice and statement,
 * with two sheets on top. useFund supplies the data, which is passed down so that the figures, the
 * menu and the order sheet work from the same loads. A choice in the menu sets the kind and opens
 * the order sheet; a finished order leads to the list of requests.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomText, HotBar, PaymentLayout, TourGuideAuxiliary, type SheetHandle } from '@/components';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES, type ScreenProps } from '@/core/navigation/routeNames';
import { Common } from '@/theme/common';
import { SmallPrint } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';
import { FundDescription } from './FundDescription';
import { FundFigures } from './FundFigures';
import { FundMenu } from './FundMenu';
import { InvestmentActions } from './InvestmentActions';
import { InvestmentsInvoices } from './InvestmentsInvoices';
import type { OrderKind } from './orderRules';
import { useFund } from './useFund';

const USUAL_NOTICE = 'زمان مجاز برای ثبت درخواست، ساعت ۸ تا ۱۶ روزهای کاری شنبه تا چهارشنبه';

export const InvestmentFundDetail = ({ route: { params: fund } }: ScreenProps<'investmentFundDetail'>) => {
  const { stats, licences, statement } = useFund(fund.dsCode);
  // One sheet serves both kinds, so a kind has to be set before the first choice; it isn't seen
  // until the sheet opens.
  const [kind, setKind] = useState<OrderKind>('issue');
  const orderSheet = useRef<SheetHandle>(null);
  const description = useRef<SheetHandle>(null);

  // Used by the menu and also after an order, where the list shows the customer what became of it.
  const openRequests = () => navigate(ROUTE_NAMES.investmentRequests, { dsCode: fund.dsCode });
  // The sheet stays mounted while it is closed, so its ref can be used at once; the new kind
  // reaches it with the next render.
  const openActionModal = (chosen: OrderKind) => {
    setKind(chosen);
    orderSheet.current?.present();
  };

  // Given to the list as its header, so that it scrolls away with the statement. If the stats have
  // failed and nothing is loading, the menu and the notice are left out, and FundFigures offers
  // the retry. The notice falls back to the usual hours when the fund's information is missing or
  // empty, and each of its lines becomes a text of its own.
  const header = (
    <View style={styles.header}>
      <View style={[Common.cardContainer, styles.card]}>
        <FundFigures stats={stats} licences={licences} />
        {(stats.data || stats.loading) && (
          <FundMenu stats={stats.data} onOrder={openActionModal} onRequests={openRequests} />
        )}
      </View>
      {(stats.data || stats.loading) && (
        <HotBar iconName="BlueInfo">
          {(fund.information || USUAL_NOTICE).split('\n').map((line, index) => (
            <CustomText key={index} {...SmallPrint} textMessage={line} />
          ))}
        </HotBar>
      )}
    </View>
  );

  // The layout's own scrolling is switched off because the list inside scrolls by itself.
  return (
    <PaymentLayout
      title={fund.title}
      hasBack
      hasCancel
      leftIcon="InfoCircle"
      onLeftIconPress={() => description.current?.present()}
      activeScroll={false}
    >
      <TourGuideAuxiliary />
      <InvestmentsInvoices
        header={header}
        rows={statement}
        name="تراکنش‌ها"
        emptyMessage="تراکنشی جهت نمایش وجود ندارد."
      />
      <InvestmentActions
        sheet={orderSheet}
        kind={kind}
        fund={fund}
        purchaseNav={stats.data?.purchaseNav}
        licences={licences}
        onOrdered={openRequests}
      />
      <FundDescription sheet={description} />
    </PaymentLayout>
  );
};

const styles = StyleSheet.create({
  header: { paddingTop: SPACE_AROUND.medium, paddingBottom: SPACE_AROUND.medium, gap: SPACE_AROUND.medium },
  card: { paddingBottom: 0 },
});
