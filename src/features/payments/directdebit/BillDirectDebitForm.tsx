import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet } from 'react-native';
import {
  AmountField,
  ButtonSheet,
  Checkbox,
  CommonInput,
  DepositPicker,
  MarriedStateTemplate,
  ModalBase,
  type SheetHandle,
} from '@/components';
import { FIELDS } from '@/core/constants/automaticPayments';
import { wordifyRialsInTomans } from '@/core/util/numberWords';
import { todayInShamsi } from '@/core/util/paymentDays';
import type { BillInquiry, DirectDebitSetup } from '../types';
import { billValidator, HIGHEST_CEILING, PERIODS, setupOf, valuesOf, type FormValues } from './formValues';

export interface DirectDebitFormHandle {
  /** Opens the form, empty or with an existing direct debit to edit. Earlier input is cleared. */
  present(existing?: BillInquiry | null): void;
  dismiss(): void;
}

interface Props {
  ref: Ref<DirectDebitFormHandle>;
  /**
   * `hasStartDate` and `havePeriods` each add a field. Without these fields, a direct debit starts today and runs
   * monthly.
   */
  hasStartDate?: boolean;
  havePeriods?: boolean;
  /** Called when the form is valid and confirmed. The parent has to close the form. */
  onPress: (setup: DirectDebitSetup) => unknown;
}

/** Asks from which deposit, up to which amount and until when the bank may pay a bill automatically. */
export const BillDirectDebitForm = ({ ref, hasStartDate = false, havePeriods = false, onPress }: Props) => {
  const sheet = useRef<SheetHandle>(null);
  const [calendar, setCalendar] = useState<SheetHandle>();
  const days = hasStartDate ? [FIELDS.startDate, FIELDS.expiredDate] : [FIELDS.expiredDate];
  const [day, setDay] = useState<(typeof days)[number]>(FIELDS.expiredDate);
  const [values, setValues] = useState(() => valuesOf());
  const [validation, setValidation] = useState(() => billValidator.valid());

  const change = (changed: Partial<FormValues>) => {
    setValues((before) => ({ ...before, ...changed }));
    setValidation(billValidator.valid());
  };

  useImperativeHandle(ref, () => ({
    present: (existing) => {
      change(valuesOf(existing));
      sheet.current?.present();
    },
    dismiss: () => sheet.current?.dismiss(),
  }));

  const confirm = () => {
    const result = billValidator.validate(values);
    setValidation(result);
    return result.isValid ? onPress(setupOf(values)) : undefined;
  };

  return (
    <>
      <ButtonSheet final sheet={sheet} title="پرداخت خودکار" height="80%" onButtonPress={confirm}>
        <DepositPicker
          label={FIELDS.deposit.label}
          deposit={values.deposit}
          validation={validation.deposit}
          onChange={(deposit) => change({ deposit: deposit?.accountNumber ?? '' })}
        />
        <AmountField
          label={FIELDS.money.label}
          isRequiered
          amount={values.money}
          onChange={(money) => change({ money })}
          max={HIGHEST_CEILING}
          description={values.money && wordifyRialsInTomans(values.money)}
          validation={validation.money}
        />
        {days.map(({ name, label }) => (
          <CommonInput
            key={name}
            label={label}
            icon="Calender"
            testID={name}
            isRequiered
            pressable
            value={values[name]}
            onPress={() => {
              setDay(FIELDS[name]);
              calendar?.present();
            }}
            hasClose
            clear={() => change({ [name]: '' })}
            validation={validation[name]}
          />
        ))}
        {havePeriods && (
          <Checkbox
            label="دوره پرداخت"
            data={PERIODS.map((entry) => ({
              ...entry,
              selected: entry.value === values.periodicity && entry.period === values.periodAmount,
            }))}
            onPress={([chosen]) => chosen && change({ periodicity: chosen.value, periodAmount: chosen.period })}
            CustomTemplate={MarriedStateTemplate}
            boxStyle={() => styles.period}
          />
        )}
      </ButtonSheet>
      <ModalBase
        modalData={{ type: 'DATE', title: day.label, data: values[day.name], minimumDate: todayInShamsi() }}
        onPress={(picked = '') => change({ [day.name]: picked })}
        getModaRef={setCalendar}
      />
    </>
  );
};

const styles = StyleSheet.create({
  period: { flexGrow: 1 },
});
