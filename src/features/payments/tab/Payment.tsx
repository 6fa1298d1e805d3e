import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import {
  CustomText,
  GreenHeader,
  IsAllowed,
  NoDeposit,
  Press,
  Svg,
  TourGuideAuxiliary,
  TourGuideAuxiliaryStep,
  TourGuideElements,
} from '@/components';
import { PERMISSION_KEYS as KEYS, WITHOUT_DEPOSIT } from '@/core/constants/permissions';
import { BPMS_TYPES } from '@/core/constants/services';
import { useWayIn } from '@/core/hooks/useWayIn';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { useAppSelector } from '@/core/statestore/store';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { SPACE_AROUND } from '@/theme/sizes';

const { services } = TourGuideElements;

/** A tile is shown if the customer has at least one of its permissions. */
const TILES = [
  {
    title: 'بسته اینترنت همراه',
    icon: 'Package',
    permissions: [KEYS.RESERVE_PACKAGE],
    element: services.package,
    open: () => navigate(ROUTE_NAMES.package),
  },
  {
    title: 'شارژ سیم کارت',
    icon: 'TopUp',
    permissions: [KEYS.CONFIRM_TOP_UP],
    element: services.topUp,
    open: () => navigate(ROUTE_NAMES.topUp),
  },
  {
    title: 'پرداخت قبض',
    icon: 'Bill',
    permissions: [KEYS.BILL_PAYMENT],
    element: services.bill,
    open: () => navigate(ROUTE_NAMES.bill),
  },
  {
    title: 'تسهیلات',
    icon: 'Loan',
    permissions: [KEYS.GET_LOAN_INFO, KEYS.GET_LOAN_REQUESTS, KEYS.CREATE_LOAN_REQUEST],
    element: services.loan,
    open: () => navigate(ROUTE_NAMES.bpmsOptions, { type: BPMS_TYPES.LOAN.type }),
  },
  {
    title: 'رانندگی و خودرو',
    icon: 'DrivingOffensesBill',
    permissions: [KEYS.INQUIRY_DRIVING_OFFENSES, KEYS.INQUIRY_NEGATIVE_SCORE],
    element: services.drivingOffences,
    open: () => navigate(ROUTE_NAMES.drivingOffences),
  },
  {
    title: 'صندوق‌ سرمایه گذاری',
    icon: 'investmentsFund',
    permissions: [KEYS.GET_FUNDS],
    element: services.investmentFund,
    open: () => navigate(ROUTE_NAMES.investmentFund),
  },
] as const;

/** How far the tab bar reaches above the safe area, plus a gap. */
const TAB_BAR_ROOM = 90;

/** The payments tab: a tile for each service that the customer may use. */
export default function Payment() {
  const inset = useAppSelector((state) => state.app.bottom);
  const wayIn = useWayIn(
    'شما می‌توانید با احراز هویت، سپرده بانکی افتتاح کنید و از سرویس‌هایی از قبیل شارژ، قبض و ... استفاده کنید.',
  );
  const scroller = useRef<ScrollView>(null);
  return (
    <View style={styles.page}>
      <GreenHeader headerTitle="سرویس‌های پرداخت" />
      <TourGuideAuxiliary scrollViewRef={scroller} />
      <ScrollView ref={scroller} contentContainerStyle={[styles.content, { paddingBottom: inset + TAB_BAR_ROOM }]}>
        <IsAllowed mustHave={WITHOUT_DEPOSIT} some>
          <NoDeposit message="سرویسی برای نمایش وجود ندارد." message2={wayIn} style={styles.empty} />
        </IsAllowed>
        <View style={styles.grid}>
          {TILES.map(({ title, icon, permissions, element, open }) => (
            <IsAllowed key={element} mustHave={permissions} some>
              <TourGuideAuxiliaryStep elementName={element}>
                <Press onPress={open} style={[Common.cardContainer, styles.tile]}>
                  <View style={styles.disc}>
                    <Svg name={icon} size={30} color={Colors.primary} />
                  </View>
                  <CustomText textMessage={title} centred />
                </Press>
              </TourGuideAuxiliaryStep>
            </IsAllowed>
          ))}
        </View>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.background },
  content: { flexGrow: 1, padding: SPACE_AROUND.medium },
  empty: { flexBasis: 'auto', flexShrink: 0, marginBottom: SPACE_AROUND.medium },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: SPACE_AROUND.medium },
  tile: { width: '47.5%', height: 170, alignItems: 'center', justifyContent: 'center', gap: SPACE_AROUND.medium },
  disc: { padding: SPACE_AROUND.medium, borderRadius: SPACE_AROUND.large, backgroundColor: Colors.background },
});
