/*
 * Shows a date field whose picker hands the chosen date to setValue.
 */
import { ChoiceField, DatePicker } from '@/components';
import { IranSans } from '@/theme/fonts';
import { choiceNotesOf } from './notes';
import type { InputProps } from './types';

/** Early enough for a date of birth. */
const EARLIEST = '1300/01/01';

export const DateInput = (props: InputProps) => {
  // Without an entry the default's text is shown, not its value. Clearing stores '', which brings
  // that text back; generateBodyApi then omits the field if it has a default value, and otherwise
  // sends ''.
  const { parameter, value, setValue } = props;
  return (
    <ChoiceField
      {...choiceNotesOf(props)}
      value={String(value || parameter.defaultValue?.text || '')}
      icon="Calender"
      onChoose={setValue}
      clear={() => setValue('')}
      inputStyle={{ fontFamily: IranSans.regular }}
    >
      {(choose) => <DatePicker mode="dayMonthYear" textMessage="" minimumDate={EARLIEST} onSelectedChange={choose} />}
    </ChoiceField>
  );
};
