import { useState } from 'react';
import { CommonInput, ModalBase, type SheetHandle } from '@/components';
import { FIELDS } from '@/core/constants/automaticPayments';
import { tomorrowInShamsi } from '@/core/util/paymentDays';
import { keyboard } from '@/platform/keyboard';
import type { SetupForm } from './useSetupForm';

interface Props {
  form: SetupForm;
  name: 'startDate' | 'expiredDate';
  customLabel?: string;
}

/** A field for a date from tomorrow on, with the calendar in a sheet. */
export const DayField = ({ form, name, customLabel }: Props) => {
  const [calendar, setCalendar] = useState<SheetHandle>();
  const [minimumDate, setMinimumDate] = useState(tomorrowInShamsi);

  const open = () => {
    form.hideMessages();
    keyboard.dismiss();
    setMinimumDate(tomorrowInShamsi());
    calendar?.present();
  };

  return (
    <>
      <CommonInput
        pressable
        label={customLabel ?? FIELDS[name].label}
        icon="Calender"
        testID={name}
        isRequiered
        value={form.values[name]}
        onPress={open}
        validation={form.validation[name]}
      />
      <ModalBase
        modalData={{ type: 'DATE', title: FIELDS[name].label, data: form.values[name], minimumDate }}
        onPress={(day = '') => form.change({ [name]: day })}
        getModaRef={setCalendar}
      />
    </>
  );
};
