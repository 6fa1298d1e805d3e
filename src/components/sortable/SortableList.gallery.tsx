/*
 * Shows a list of eight month names that can be sorted. At 64 a row they need 512 points in a box
 * of 360, so the scrolling during a drag can be tried too.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { CustomText } from '@/components/text/CustomText';
import { SPACE_AROUND } from '@/theme/sizes';
import { SortableList } from './SortableList';

const Months = () => {
  // SortableList stores no order itself: unless the array from `onReorder` came back as `items`, a
  // dropped row would glide back.
  const [months, setMonths] = useState(['فروردین', 'اردیبهشت', 'خرداد', 'تیر', 'مرداد', 'شهریور', 'مهر', 'آبان']);
  return (
    <SortableList
      items={months}
      keyOf={String}
      labelOf={String}
      onReorder={setMonths}
      rowHeight={64}
      renderItem={(month) => <CustomText textMessage={month} style={styles.row} />}
      style={styles.list}
    />
  );
};

const styles = StyleSheet.create({
  list: { height: 360, flexGrow: 0 },
  row: { flex: 1, justifyContent: 'center', paddingStart: SPACE_AROUND.medium },
});

export const states = { months: () => <Months /> };
