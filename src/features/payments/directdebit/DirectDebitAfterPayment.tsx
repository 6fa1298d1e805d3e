import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DashDivider, Svg, SwitchButton, type SheetHandle } from '@/components';
import type { Id } from '@/core/types/common';
import { getMoney } from '@/core/util/money';
import { epochToDay } from '@/core/util/paymentDays';
import { SetupFormSheet, type DefaultValues, type SetupValues } from '@/features/moneytransfer';
import { Colors } from '@/theme/colors';
import { Common } from '@/theme/common';
import { SPACE_AROUND } from '@/theme/sizes';
import type { DirectDebitSetup } from '../types';
import { BillDirectDebitDetail } from './BillDirectDebitDetail';
import { BillDirectDebitForm, type DirectDebitFormHandle } from './BillDirectDebitForm';
import { setupOf } from './formValues';

/** The last three fields are set only for an automatic transfer. */
type Setup = DirectDebitSetup & { reasonDescription?: Id; type?: string; payId?: string };

interface Props {
  /** Whether the offer is shown. */
  directDebit?: boolean;
  disabled?: boolean;
  description?: string;
  /** "automatic-transfer" opens the form for a transfer, any other value the form for a bill. */
  type?: string;
  /** Values that are already known from the transfer. */
  defaultValues?: DefaultValues;
  onPress?: (setup: Setup) => void;
}

const transferSetupOf = ({ periodValue, money, reasonDescription, type, payId, ...values }: SetupValues): Setup => ({
  ...setupOf({ ...values, money: String(money), periodicity: periodValue.value, periodAmount: periodValue.period }),
  reasonDescription: reasonDescription?.id,
  type,
  payId: payId || undefined,
});

/** Offers to repeat a payment automatically. The parent sends what the customer has entered. */
export const DirectDebitAfterPayment = ({
  directDebit = false,
  disabled = false,
  description = 'این تراکنش را بصورت خودکار پرداخت کن.',
  type,
  defaultValues,
  onPress,
}: Props) => {
  const [held, setHeld] = useState<Setup>();
  const transferForm = useRef<SheetHandle>(null);
  const billForm = useRef<DirectDebitFormHandle>(null);
  const isTransfer = type === 'automatic-transfer';
  const form = isTransfer ? transferForm : billForm;
  const openForm = () => form.current?.present();

  const hold = (setup: Setup) => {
    setHeld(setup);
    onPress?.(setup);
    form.current?.dismiss();
  };

  return (
    <View style={styles.offer}>
      {directDebit && <DashDivider />}
      {directDebit && !held && (
        <View style={Common.rowDirection}>
          <SwitchButton setIsEnabled={openForm} disabled={disabled} description={description} style={styles.switch} />
          <Svg name="BillDirectDebit" size={24} color={Colors.dark} />
        </View>
      )}
      {held && (
        <BillDirectDebitDetail
          detail={{
            startDate: epochToDay(held.nextInquiry),
            expiredDate: epochToDay(held.expired),
            money: getMoney(held.maxAmount),
          }}
          disabled={disabled}
          onPress={openForm}
        />
      )}
      {isTransfer ? (
        <SetupFormSheet
          sheet={transferForm}
          defaultValues={defaultValues}
          onPress={(values) => hold(transferSetupOf(values))}
        />
      ) : (
        <BillDirectDebitForm ref={billForm} hasStartDate havePeriods onPress={hold} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  offer: { gap: SPACE_AROUND.small },
  switch: { flex: 1 },
});
