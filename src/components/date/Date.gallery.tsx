import { useState } from 'react';
import { CustomText } from '@/components/text/CustomText';
import { Colors } from '@/theme/colors';
import { Calender } from './Calender';
import { MonthYearExample } from './MonthYearExample';

const Chosen = ({ text }: { text: string | undefined }) => <CustomText textMessage={text ? `انتخاب شد: ${text}` : 'انتخاب کنید'} />;

const Picked = () => {
  const [day, setDay] = useState<string>();
  return (
    <>
      <Calender selectedDate={day ?? '1402/1/5'} maximumDate="1404/7/15" onDateSelect={setDay} backgroundColor={Colors.light} />
      <Chosen text={day} />
    </>
  );
};

const Expiry = () => {
  const [month, setMonth] = useState<string>();
  return (
    <>
      <MonthYearExample onMonthYearChange={setMonth} />
      <Chosen text={month} />
    </>
  );
};

export const states = {
  calendar: Picked,
  'calendar without limits': () => <Calender />,
  month: Expiry,
  'whole date': () => <MonthYearExample mode="dayMonthYear" textMessage="" />,
};
