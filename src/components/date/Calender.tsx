import { StyleSheet, View } from 'react-native';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { INNER_CARD_SPACE } from '@/theme/sizes';
import { readDay } from './calendar';
import { DatePanel } from './DatePanel';

interface Props {
  /** Days of the Persian calendar: "1402/1/5", "1402/01/05" or "1402-1-5". */
  selectedDate?: string | null;
  minimumDate?: string | null;
  maximumDate?: string | null;
  /** For a birthday: the calendar opens with the years, up to the present one. */
  isLongAgo?: boolean;
  /** Called with the day as "1402/01/05". */
  onDateSelect?: (date: string) => void;
  backgroundColor?: string;
}

/** A calendar in which the customer picks a day. */
export const Calender = ({
  selectedDate,
  minimumDate,
  maximumDate,
  isLongAgo,
  onDateSelect,
  backgroundColor = Colors.background,
}: Props) => (
  <View style={[styles.box, { backgroundColor }]}>
    <DatePanel
      unit="day"
      chosen={readDay(selectedDate)}
      first={readDay(minimumDate)}
      last={readDay(maximumDate)}
      isLongAgo={isLongAgo}
      onChoose={onDateSelect}
      fontSize={FontSize.small}
      headerFontSize={FontSize.medium}
    />
  </View>
);

const styles = StyleSheet.create({
  box: { padding: INNER_CARD_SPACE.large },
});
