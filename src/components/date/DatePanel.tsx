/*
 * Lets the customer move between pages of days, months and years until a value of the wanted unit
 * is picked. The state holds the open page and the `chosen` value it was opened for, and `pageOf`
 * turns that page into a title, neighbouring pages and a grid for `Choices`. A press in the grid
 * comes back to `choose`, which either reports the value or opens the next finer page. The
 * selection itself belongs to the parent, and a new one resets the page.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Svg } from '@/components/icon/Svg';
import { Press } from '@/components/press/Press';
import { focus } from '@/components/sheet/focus';
import { CustomText } from '@/components/text/CustomText';
import { WEEKDAYS } from '@/core/util/dates';
import { Colors } from '@/theme/colors';
import { FontSize, IranSans } from '@/theme/fonts';
import { INNER_CARD_SPACE } from '@/theme/sizes';
import { monthOf, nearestMonth, today } from './calendar';
import { Choices } from './Choices';
import { pageOf, type Unit } from './pages';

interface Props {
  /** What is to be picked. */
  unit: 'day' | 'month';
  chosen?: string;
  first?: string;
  last?: string;
  isLongAgo?: boolean;
  /**
   * Gets a value of the wanted unit: a day like "1402/01/05", or a month like "1402/01".
   */
  onChoose?: (date: string) => void;
  fontSize: number;
  headerFontSize: number;
}

/**
 * Spoken names of the two arrows for each open page: index 0 goes back, index 1 forward.
 */
const TURN = {
  day: ['ماه قبل', 'ماه بعد'],
  month: ['سال قبل', 'سال بعد'],
  year: ['سال\u200cهای قبل', 'سال\u200cهای بعد'],
} as const;

/**
 * A calendar with pages of days, months or years. A press on the heading opens the years, so that distant dates are
 * quick to reach.
 */
export const DatePanel = ({ unit, chosen, first, last, isLongAgo, onChoose, fontSize, headerFontSize }: Props) => {
  // Starts from the chosen month or the present one, moved to fit the limits.
  const opening = nearestMonth(monthOf(chosen ?? today()), first, last);
  // The years come first only while nothing is chosen; with a known date its own page is more
  // useful.
  const firstUnit: Unit = isLongAgo && !chosen ? 'year' : unit;
  const [open, setOpen] = useState({ unit: firstUnit, month: opening, chosen });
  // Runs during render, so the old page isn't shown for a new choice. Storing `chosen` along with
  // the page makes the comparison false on the next pass; without that, the panel would render
  // endlessly.
  if (open.chosen !== chosen) setOpen({ unit: firstUnit, month: opening, chosen });

  const choices = useRef<View>(null);
  // Starts with the unit shown first, so that merely mounting the panel doesn't take the focus.
  const before = useRef(open.unit);
  useEffect(() => {
    // Switching between days, months and years unmounts the element that had the focus.
    if (before.current !== open.unit) focus.moveInto(choices.current);
    before.current = open.unit;
  }, [open.unit]);

  const areYearsOpen = open.unit === 'year';
  // Shapes the pages of years only. Which choices can be pressed still depends on `last`, which
  // goes to `Choices` unchanged.
  const lastShown = isLongAgo && areYearsOpen ? today() : last;
  const { title, before: previous, after: next, ...grid } = pageOf(open.unit, open.month, first, lastShown);
  // With "1399/05" open, picking "1402" appends the rest of the old month and opens the months at
  // "1402/05". Picking a month there reports it if a month is wanted, else it opens that month's
  // days.
  const choose = (value: string) => {
    if (open.unit === unit) onChoose?.(value);
    else if (open.unit === 'year') setOpen({ ...open, unit: 'month', month: value + open.month.slice(value.length) });
    else setOpen({ ...open, unit, month: value });
  };
  // On a small phone with large texts, wider numbers would touch each other.
  const [gridSize, titleSize] = areYearsOpen
    ? [Math.min(fontSize, FontSize.medium), Math.min(headerFontSize, FontSize.large)]
    : [fontSize, headerFontSize];
  // Also closes the years again. The month is fitted to the limits once more, because picking a
  // year keeps the month's number: "1403/12" can turn into "1404/12" although `last` lies in
  // "1404/07".
  const openYears = () =>
    setOpen({ ...open, unit: areYearsOpen ? unit : 'year', month: nearestMonth(open.month, first, last) });

  // Without a page in that direction the arrow turns transparent and loses its handler, but keeps
  // its place so that the heading doesn't shift.
  const turn = (month: string | undefined, name: string, rotate: string) => (
    <Press
      onPress={month ? () => setOpen({ ...open, month }) : undefined}
      aria-label={name}
      style={[styles.turn, { transform: [{ rotate }] }, !month && styles.noTurn]}
    >
      <Svg name="ArrowLeft" size={20} color={Colors.dark} />
    </Press>
  );

  // The weekday letters are hidden from screen readers and appear above days only. The grid takes
  // its columns, offset and choices from `pageOf`, and its spoken name from the heading.
  return (
    <View>
      <View style={styles.header}>
        {turn(previous, TURN[open.unit][0], '180deg')}
        <Press
          onPress={openYears}
          aria-label={areYearsOpen ? `${title}، بستن سال\u200cها` : `${title}، انتخاب سال`}
          style={styles.title}
        >
          <CustomText
            textMessage={title}
            fontFamily={IranSans.regular}
            fontSize={titleSize}
            style={styles.shrinks}
            centred
          />
          <Svg name="ChevronUp" size={14} color={Colors.lightDark} style={!areYearsOpen && styles.down} />
        </Press>
        {turn(next, TURN[open.unit][1], '0deg')}
      </View>
      {open.unit === 'day' && (
        <View aria-hidden style={styles.week}>
          {WEEKDAYS.map((name) => (
            <CustomText
              key={name}
              textMessage={name[0]}
              fontSize={FontSize.xSmall}
              color={Colors.lightDark}
              style={styles.weekday}
            />
          ))}
        </View>
      )}
      <Choices
        {...grid}
        ref={choices}
        name={title}
        chosen={chosen}
        first={first}
        last={last}
        onChoose={choose}
        fontSize={gridSize}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  turn: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  noTurn: { opacity: 0 },
  title: {
    flexDirection: 'row',
    flexShrink: 1,
    alignItems: 'center',
    minHeight: 44,
    gap: INNER_CARD_SPACE.xSmall,
    paddingHorizontal: INNER_CARD_SPACE.xSmall,
  },
  shrinks: { flexShrink: 1 },
  down: { transform: [{ rotate: '180deg' }] },
  week: { flexDirection: 'row' },
  weekday: { flex: 1, alignItems: 'center' },
});
