import { StyleSheet, View } from 'react-native';
import { CustomText } from '@/components/text/CustomText';
import { Colors } from '@/theme/colors';
import { FontSize } from '@/theme/fonts';
import { INNER_CARD_SPACE } from '@/theme/sizes';
import { readDay } from './calendar';
import { DatePanel } from './DatePanel';

interface Props {
  mode?: 'monthYear' | 'dayMonthYear';
  /** The heading. An empty text leaves its line empty. */
  textMessage?: string;
  /** "1402/1/5", "1402/01/05" or "1402-1-5". Without one the years begin with 1399. */
  minimumDate?: string | null;
  /** Called with the month as "1402/01". */
  onMonthYearChange?: (month: string) => void;
  /** Called with the day as "1402/01/05". */
  onSelectedChange?: (date: string) => void;
}

const FIRST = '1399/01/01';

/** Picks a month, such as that in which a card expires, or a whole date. */
export const DatePicker = ({
  mode = 'monthYear',
  textMessage = 'تاریخ انقضا',
  minimumDate,
  onMonthYearChange,
  onSelectedChange,
}: Props) => {
  const isMonth = mode === 'monthYear';
  return (
    <View style={styles.box}>
      <CustomText textMessage={textMessage} fontSize={FontSize.large} style={styles.title} />
      <DatePanel
        unit={isMonth ? 'month' : 'day'}
        first={readDay(minimumDate) ?? FIRST}
        onChoose={isMonth ? onMonthYearChange : onSelectedChange}
        fontSize={FontSize.large}
        headerFontSize={FontSize.xxxLarge}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  box: { padding: INNER_CARD_SPACE.large, backgroundColor: Colors.light },
  title: { alignItems: 'center', minHeight: 28 },
});
