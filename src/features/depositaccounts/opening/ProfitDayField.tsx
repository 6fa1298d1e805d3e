/*
 * Draws a required field for the day on which profit is paid, with the days of `dayOfMonth` in its
 * sheet; the parent keeps the chosen day.
 */
import { ChoiceField, DataList } from '@/components';
import type { FieldValidation } from '@/core/util/FormValidatorUtil';
import { Colors } from '@/theme/colors';
import { dayOfMonth, type ProfitDay } from './days';

interface Props {
  day?: ProfitDay;
  validation?: FieldValidation;
  /**
   * Receives the whole entry, both `id` and `title`, or undefined when the field is cleared.
   */
  onChange: (day?: ProfitDay) => void;
}

export const ProfitDayField = ({ day, validation, onChange }: Props) => (
  <ChoiceField
    isRequiered
    icon="Calender"
    label="روز واریز سود"
    description="تاریخ روزی که می‌خواهید سود سپرده برای شما واریز گردد را مشخص کنید."
    sheetTitle="روز "
    sheetSubtitle="روز را انتخاب کنید."
    value={day?.title}
    onChoose={onChange}
    hasClose
    clear={() => onChange(undefined)}
    validation={validation}
  >
    {(choose) => <DataList data={dayOfMonth} dividerColor={Colors.light} onPress={choose} />}
  </ChoiceField>
);
