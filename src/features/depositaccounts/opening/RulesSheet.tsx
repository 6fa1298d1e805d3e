/*
 * Shows the product's rules in a sheet and records the customer's consent at the bank. The button
 * works once the consent is ticked; after the bank's answer the sheet closes and `onAccepted` lets
 * the caller go on.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Button, ConsentCommitment, CustomText, TitledSheet, type SheetRef } from '@/components';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { SmallPrint } from '@/theme/fonts';
import { DepositsApi } from '../api';
import type { DepositData } from '../types';

interface Props {
  sheet: SheetRef;
  product: DepositData;
  /** Called when the bank has recorded the consent. The sheet is then closing. */
  onAccepted: () => void;
}

export const RulesSheet = ({ sheet, product, onAccepted }: Props) => {
  const [consents, setConsents] = useState(false);
  // A ref, because the running request must see closings that happen after it began; a state would
  // stay at its old value there.
  const closings = useRef(0);

  const [accept, isApproving] = useLockedRequest(async () => {
    // If this is 0 and the sheet is closed during the request, the count becomes 1. The two
    // differ, and the order does not go on.
    const before = closings.current;
    // If this rejects, the lines below don't run, so the sheet is not dismissed.
    await DepositsApi.acceptOpenDepositApprove(product.id);
    // If the customer has closed the sheet meanwhile, they have changed their mind, even if it is open again.
    if (closings.current !== before || !sheet.current?.isOpen()) return;
    sheet.current.dismiss();
    onAccepted();
  });

  // While the request runs, `selected || isApproving` keeps the tick from being removed.
  return (
    <TitledSheet
      ref={sheet}
      title="افتتاح حساب"
      subtitle="قوانین افتتاح حساب در بانک دوراوی"
      snapPoints={['100%']}
      stays
      onDismiss={() => {
        closings.current += 1;
        // Consent counts for one opening of the sheet and must be ticked anew in the next.
        setConsents(false);
      }}
      footer={
        <Button buttonLabel="قبول شرایط و ادامه" disabled={!consents} onSubmit={accept} isLoading={isApproving} />
      }
    >
      <CustomText {...SmallPrint} textMessage={product.rules} />
      <ConsentCommitment
        text="مشتری متعهد می‌گردد کلیه مفاد و ریسک‌های احتمالی مندرج در مستندات مذکور را پذیرفته است."
        selected={consents}
        showToggleButton={({ selected }) => setConsents(selected || isApproving)}
        style={styles.consent}
      />
    </TitledSheet>
  );
};

const styles = StyleSheet.create({
  consent: { marginHorizontal: 0 },
});
