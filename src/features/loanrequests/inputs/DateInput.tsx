import { CommonInput, DatePicker } from '@/components';
import { Colors } from '@/theme/colors';
import { IranSans } from '@/theme/fonts';
import { FieldSheet, useFieldSheet } from './FieldSheet';
import { notesOf } from './notes';
import type { InputProps } from './types';

/** The bank may ask for a date of birth. */
const EARLIEST = '1300/01/01';

export const DateInput = (props: InputProps) => {
  const { parameter, value, setValue } = props;
  const { sheet, open, close } = useFieldSheet();
  const choose = (date: string) => {
    setValue(date);
    close();
  };
  return (
    <>
      <CommonInput
        {...notesOf(props)}
        pressable
        onPress={open}
        value={String(value || parameter.defaultValue?.text || '')}
        icon="Calender"
        iconColor={Colors.primary}
        hasClose
        clear={() => setValue('')}
        inputStyle={{ fontFamily: IranSans.regular }}
      />
      <FieldSheet sheet={sheet} title={parameter.label}>
        <DatePicker mode="dayMonthYear" textMessage="" minimumDate={EARLIEST} onSelectedChange={choose} />
      </FieldSheet>
    </>
  );
};
