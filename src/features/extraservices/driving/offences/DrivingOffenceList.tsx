/*
 * Shows the offences of one plate with what is still owed, and lets the customer pay them singly.
 * Pressing a row stores its bill and opens the details. Their button swaps that sheet for the
 * choice of a deposit, and the chosen account starts the payment. A payment's outcome is added to
 * the state for this view and to the storage for later visits, and the tags, the count and the
 * total are derived from both on each render.
 */
import { useCallback, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { DepositModal, Detail, EmptyScreen, FlatListItems, PaymentLayout, type SheetHandle } from '@/components';
import { useLoad } from '@/core/hooks/useLoad';
import { ROUTE_NAMES, type ScreenProps } from '@/core/navigation/routeNames';
import type { Id } from '@/core/types/common';
import { SPACE_AROUND } from '@/theme/sizes';
import type { OffenceBill } from '../api';
import { DOUBT_TAG, OFFENCE_ICON, PAY_TAG } from '../constants';
import { ViewModeComponent } from '../plate/ViewModeComponent';
import { DrivingOffencesDetails } from './DrivingOffencesDetails';
import { handlePaidDrivingOffencesStorage, inDoubt, paidOffencesOf } from './paidOffences';
import { payDrivingOffences } from './payDrivingOffences';

/** The offences of one plate, which are paid one by one. */
export const DrivingOffenceList = ({ route, navigation }: ScreenProps<'drivingOffencesList'>) => {
  const { totalOffences, lists, userCarInfo } = route.params;
  const { plateNumber } = userCarInfo;
  const detailsSheet = useRef<SheetHandle>(null);
  // A state and not a ref, because the modal hands over its handle through a callback.
  const [depositSheet, setDepositSheet] = useState<SheetHandle>();
  // Stays set after the details are closed, since `pay` needs it once a deposit is chosen.
  const [bill, setBill] = useState<OffenceBill>();

  // The callback changes only with the plate. The rows wait for this result, so that a paid
  // offence is never shown without its tag.
  const { data: paidEarlier } = useLoad(useCallback(() => paidOffencesOf(plateNumber), [plateNumber]));
  const [paidNow, setPaidNow] = useState<Id[]>([]);
  // Ids may be numbers or strings, so they are compared as text: 123 and '123' are the same bill.
  const known = new Set([...(paidEarlier ?? []), ...paidNow].map(String));
  const tagOf = ({ details: { billId } }: (typeof lists)[number]) => {
    // Checked before the doubt, so a bill that was once uncertain and later paid shows as paid.
    if (known.has(String(billId))) return PAY_TAG;
    return known.has(inDoubt(billId)) ? DOUBT_TAG : undefined;
  };

  // The bank's total also includes offences that have been paid since the inquiry.
  const paid = lists.filter((row) => tagOf(row) === PAY_TAG);
  // With a total of 500,000, a paid offence of 200,000 leaves 300,000. Another of 400,000 would
  // give less than nothing, and the result stays at 0. Offences in doubt are still owed.
  const owed = paid.reduce((rest, { amount }) => Math.max(rest - Number(amount ?? 0), 0), totalOffences.amount);
  // The count has to come first in the details, because its text is replaced below by the number
  // of rows not tagged as paid.
  const [count, ...details] = totalOffences.details;

  const pay = (account: string) => {
    if (!bill) return;
    void payDrivingOffences(bill, account, (entry) => {
      // Appends to the latest list, as the answer may come after other renders and an older copy
      // would drop entries.
      setPaidNow((ids) => [...ids, entry]);
      void handlePaidDrivingOffencesStorage(plateNumber, entry);
    });
  };

  return (
    <PaymentLayout
      title="خلافی خودرو و جریمه خودرو"
      hasCancel
      leftIcon="Close"
      onLeftIconPress={() => navigation.popTo(ROUTE_NAMES.drivingOffences)}
      contentStyle={styles.content}
    >
      <Detail
        switchButton={false}
        labelSection={1.4}
        amount={owed}
        data={[{ ...count, description: String(lists.length - paid.length) }, ...details]}
        paymentData={{
          icon: OFFENCE_ICON,
          title: owed ? 'مجموع مبلغ خلافی' : undefined,
          customSubtitle: <ViewModeComponent plateNumber={plateNumber} />,
        }}
      />
      {!lists.length && <EmptyScreen message="برای این پلاک خلافی ثبت نشده است." />}
      {paidEarlier &&
        lists.map((row, index) => (
          <FlatListItems.MyTagList
            key={index}
            item={{ ...row, tag: tagOf(row) }}
            onItemPress={({ details }) => {
              setBill(details);
              detailsSheet.current?.present();
            }}
          />
        ))}

      <DrivingOffencesDetails
        sheet={detailsSheet}
        data={bill}
        onPress={() => {
          detailsSheet.current?.dismiss();
          depositSheet?.present();
        }}
      />
      <DepositModal
        title="انتخاب سپرده"
        subtitle="سپرده مورد نظر جهت برداشت وجه خلافی را انتخاب کنید."
        getModalRef={setDepositSheet}
        getModalValue={pay}
      />
    </PaymentLayout>
  );
};

const styles = StyleSheet.create({
  content: { gap: SPACE_AROUND.medium },
});
