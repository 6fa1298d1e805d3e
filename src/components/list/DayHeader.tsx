/*
 * Turns a day into a Persian calendar date and shows it as a heading in a section's bar. If the
 * conversion gives null or undefined, a fixed text takes its place.
 */
import { StyleSheet } from 'react-native';
import { CustomText } from '@/components/text/CustomText';
import { miladitoShamsi } from '@/core/util/dates';
import { Colors } from '@/theme/colors';
import { FontSize, VazirFont } from '@/theme/fonts';
import { SPACE_AROUND } from '@/theme/sizes';
import { FlatListHeader } from './FlatListHeader';

/** The date above one day's transactions. */
export const DayHeader = ({ day }: { day?: string }) => (
  <FlatListHeader isSectionList>
    <CustomText
      role="heading"
      textMessage={miladitoShamsi(day, 'dddd jD jMMMM jYYYY') ?? 'بدون تاریخ'}
      color={Colors.secondary}
      fontFamily={VazirFont.bold}
      fontSize={FontSize.xSmall}
      style={styles.day}
    />
  </FlatListHeader>
);

/**
 * `FlatListHeader` puts a margin on its own title but not on its children.
 */
const styles = StyleSheet.create({
  day: { marginHorizontal: SPACE_AROUND.medium },
});
