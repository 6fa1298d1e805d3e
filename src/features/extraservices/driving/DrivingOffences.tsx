/*
 * Shows the driving services that the customer's permissions allow, and below them the saved
 * plates. A service opens its own form. A pressed plate is first looked up among the results that
 * the bank still keeps: a usable result leads to the list of offences, anything else to the
 * inquiry form, filled in with the saved data. The lookup only decides between the two, since the
 * list is built from the answer to the order that follows it.
 */
import { StyleSheet } from 'react-native';
import { FlatList, IsAllowed, MenuRow, PaymentLayout, TourGuideAuxiliary } from '@/components';
import { PERMISSION_KEYS } from '@/core/constants/permissions';
import { CONTACT_TYPE } from '@/core/constants/transfers';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { navigate } from '@/core/navigation/navigation';
import { ROUTE_NAMES, type ScreenProps } from '@/core/navigation/routeNames';
import { sendMoney } from '@/core/net/sendMoney';
import { useAppSelector } from '@/core/statestore/store';
import { mayBeDone } from '@/core/util/permissions';
import { FrequentlyNumbers, type SavedContact } from '@/features/payments';
import { SPACE_AROUND } from '@/theme/sizes';
import { DrivingApi, isInquiry, type CarInfo } from './api';
import { DRIVING_OFFENCE_TYPES, OFFENCE_ICON } from './constants';
import { offenceListOf } from './offences/listData';
import { mergePaidDrivingOffences } from './offences/paidOffences';
import { formatRawPlateNumber, splitPlateNumber } from './plate/plate';
import { ViewModeComponent } from './plate/ViewModeComponent';

/**
 * `data` holds what was saved with the plate and may be missing, in which case only the contact's
 * number is known.
 */
type SavedPlate = SavedContact & { data?: CarInfo | null };

/**
 * Declared outside the screen, so that it stays the same component between renders and its rows
 * aren't mounted anew.
 */
const Service = ({ item }: { item: (typeof DRIVING_OFFENCE_TYPES)[number] }) => (
  <MenuRow icon={item.logo} title={item.title} subtitle={item.description} onPress={() => navigate(item.screen)} />
);

const lookOfPlate = ({ number }: SavedContact) => ({
  icon: OFFENCE_ICON,
  subtitle: formatRawPlateNumber(splitPlateNumber(number)),
  customSubtitle: <ViewModeComponent plateNumber={number} />,
});

/** The driving services that the customer may use, and their saved plates. */
export const DrivingOffences = ({ navigation }: ScreenProps<'drivingOffences'>) => {
  const permissions = useAppSelector((state) => state.user.permissions);
  const services = DRIVING_OFFENCE_TYPES.filter(({ permission }) => mayBeDone(permission, permissions));

  // A new inquiry costs a fee, which only the form mentions. A result that the bank still has is free, and opens at
  // once.
  const [onContactPress, loading] = useLockedRequest(async ({ data, number }: SavedPlate) => {
    // The plate number in the saved data wins over the contact's own number. Without saved data
    // the car consists of the number alone, and the form has to ask for the rest.
    const car = { ...data, plateNumber: data?.plateNumber ?? number };
    // The plate is already among the saved ones, so the inquiry doesn't ask to save it.
    const body = { ...car, saveContact: false };
    const { data: cached } = await DrivingApi.inquiryCashDrivingOffenses(body);
    // If the customer left during the lookup, its late answer must not open a screen over the one
    // they are on now.
    if (!navigation.isFocused()) return;
    if (!cached || !isInquiry(cached)) {
      navigate(ROUTE_NAMES.drivingOffencesInquiry, { data: car });
      // Only an answer without a body gets here. A body that lacks the array of bills says nothing
      // about the car, so it opens the form but leaves the record of paid offences alone.
      if (!cached) void mergePaidDrivingOffences(car.plateNumber);
      return;
    }
    // Not awaited, so the locked request ends without waiting for the order.
    void sendMoney(DrivingApi.inquiryDrivingOffenses(body), {
      opens: ROUTE_NAMES.drivingOffencesList,
      onAnswered: (answer) => navigate(ROUTE_NAMES.drivingOffencesList, offenceListOf(answer, car)),
    });
  });

  return (
    <PaymentLayout title="رانندگی و خودرو" hasBack isLoading={loading} contentStyle={styles.content}>
      <TourGuideAuxiliary />
      <FlatList.CommonList data={services} itemTemplate={Service} left={0} />
      <IsAllowed mustHave={PERMISSION_KEYS.INQUIRY_DRIVING_OFFENSES}>
        <FrequentlyNumbers
          contactType={CONTACT_TYPE.drivingOffense}
          headerTitle="پلاک‌های من"
          entityName="پلاک"
          lookOf={lookOfPlate}
          onItem={(_, plate) => void onContactPress(plate)}
        />
      </IsAllowed>
    </PaymentLayout>
  );
};

const styles = StyleSheet.create({
  content: { gap: SPACE_AROUND.medium },
});
