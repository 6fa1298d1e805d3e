import { StyleSheet, View } from 'react-native';
import { AmountField, Checkbox, DepositPicker, MarriedStateTemplate } from '@/components';
import { FIELDS } from '@/core/constants/automaticPayments';
import { useAppSelector } from '@/core/statestore/store';
import { wordifyRialsInTomans } from '@/core/util/numberWords';
import { SPACE_AROUND } from '@/theme/sizes';
import { PayIdField } from '../parts/PayIdField';
import { ReasonField } from '../parts/ReasonField';
import { DayField } from './DayField';
import { DIRECT_DEBIT_TRANSFER_TYPE, TRANSFER_PERIODS } from './fields';
import type { SetupForm } from './useSetupForm';
import { needsReason } from './validators';

/** The fields of an automatic transfer, without those whose values are already known. */
export const CustomerInfo = ({ form }: { form: SetupForm }) => {
  const { defaultValues, oneTime, values, validation, change, hideMessages } = form;
  const reasons = useAppSelector((state) => state.transfer.transferReasons);
  const money = String(values.money);
  const periods = TRANSFER_PERIODS.map((entry) => ({
    ...entry,
    selected: entry.value === values.periodValue.value && entry.period === values.periodValue.period,
  }));

  return (
    <View style={styles.fields}>
      {!defaultValues.hasSource && (
        <DepositPicker
          label="برداشت از"
          deposit={values.deposit}
          validation={validation.deposit}
          onChange={(deposit) => change({ deposit: deposit?.accountNumber ?? '' })}
        />
      )}
      <PayIdField
        value={values.payId}
        onChange={(payId) => change({ payId })}
        payIdLength={defaultValues.payIdLength}
      />
      {!defaultValues.hasAmount && (
        <AmountField
          label={FIELDS.money.transferLabel}
          isRequiered
          amount={money}
          onChange={(digits) => change({ money: digits })}
          description={money && wordifyRialsInTomans(money)}
          validation={validation.money}
        />
      )}
      {!oneTime && <DayField form={form} name="startDate" />}
      <DayField form={form} name="expiredDate" customLabel={oneTime ? 'تاریخ پرداخت' : undefined} />
      {!defaultValues.hasReasonDescription && (
        <ReasonField
          label={FIELDS.reasonDescription.label}
          reasons={reasons}
          reason={values.reasonDescription}
          onOpen={hideMessages}
          onChange={(reasonDescription) => change({ reasonDescription })}
          isRequiered={needsReason(values.type)}
          error={validation.reasonDescription.message}
        />
      )}
      {!defaultValues.hasTransferType && (
        <ReasonField
          label={FIELDS.transferType.label}
          reasons={DIRECT_DEBIT_TRANSFER_TYPE}
          reason={DIRECT_DEBIT_TRANSFER_TYPE.find(({ id }) => id === values.type)}
          onOpen={hideMessages}
          onChange={({ id }) => change({ type: String(id) })}
          isRequiered
          error={validation.type.message}
        />
      )}
      {!oneTime && (
        <Checkbox
          label="دوره پرداخت"
          data={periods}
          onPress={([periodValue]) => periodValue && change({ periodValue })}
          CustomTemplate={MarriedStateTemplate}
          boxStyle={() => styles.period}
          style={styles.periods}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  fields: { gap: SPACE_AROUND.medium },
  periods: { marginVertical: 0 },
  period: { flexGrow: 1 },
});
