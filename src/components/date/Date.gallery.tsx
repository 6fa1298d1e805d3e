/*
 * Shows the calendar and the date picker in their main modes, inside a wrapper that cancels the
 * page's side margins. `Picked` and `Expiry` keep the choice in state and print it below, so that
 * the value passed to the callback can be seen.
 */
import { useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { CustomText } from '@/components/text/CustomText';
import { Colors } from '@/theme/colors';
import { SPACE_AROUND } from '@/theme/sizes';
import { Calender } from './Calender';
import { DatePicker } from './DatePicker';

/** As wide as on a sheet. */
const Sheet = ({ children }: { children: ReactNode }) => (
  <View style={{ marginHorizontal: -SPACE_AROUND.medium }}>{children}</View>
);

const Chosen = ({ text }: { text: string | undefined }) => (
  <CustomText style={{ padding: SPACE_AROUND.medium }} textMessage={text ? `انتخاب شد: ${text}` : 'انتخاب کنید'} />
);

/**
 * Until a day is picked, the calendar marks 1402/1/5 while the text still asks for a choice.
 * Afterwards the picked day is handed back as `selectedDate`.
 */
const Picked = () => {
  const [day, setDay] = useState<string>();
  return (
    <Sheet>
      <Calender
        selectedDate={day ?? '1402/1/5'}
        maximumDate="1404/7/15"
        onDateSelect={setDay}
        backgroundColor={Colors.light}
      />
      <Chosen text={day} />
    </Sheet>
  );
};

/**
 * The month goes only to the text below, because `DatePicker` takes no selected value.
 */
const Expiry = () => {
  const [month, setMonth] = useState<string>();
  return (
    <Sheet>
      <DatePicker onMonthYearChange={setMonth} />
      <Chosen text={month} />
    </Sheet>
  );
};

export const states = {
  calendar: Picked,
  'calendar without limits': () => (
    <Sheet>
      <Calender />
    </Sheet>
  ),
  month: Expiry,
  // The minimum replaces the picker's default, so the years go back to 1340 instead of 1399.
  birthday: () => (
    <Sheet>
      <DatePicker mode="dayMonthYear" textMessage="تاریخ تولد" minimumDate="1340/1/1" />
    </Sheet>
  ),
  'whole date': () => (
    <Sheet>
      <DatePicker mode="dayMonthYear" textMessage="" />
    </Sheet>
  ),
};
