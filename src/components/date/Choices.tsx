/*
 * Draws one page of the calendar as a grid of radio buttons, whether it holds days, months or
 * years. Values are compared as text by their beginning, which lets the same code mark a day, its
 * month and its year. The grid keeps no state: it reports a press through `onChoose`, and the
 * parent decides whether that picks a date or opens another page.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/press/Press';
import { CustomText } from '@/components/text/CustomText';
import { Colors } from '@/theme/colors';
import { VazirFont } from '@/theme/fonts';
import { DISABLE_OPACITY, ROUND } from '@/theme/sizes';
import { isWithin, today } from './calendar';
import { gridKeys } from './gridKeys';
import type { Choice } from './pages';

interface Props {
  ref?: Ref<View>;
  name: string;
  columns: number;
  /**
   * The number of empty places before the first choice, so that the first day falls under its
   * weekday.
   */
  offset: number;
  choices: Choice[];
  /**
   * The selected day or month. On the pages of months and of years, the month and the year that contain it are marked.
   */
  chosen: string | undefined;
  /**
   * This limit and the next are undefined where the picker sets none. Choices outside them stay
   * visible but are dimmed and disabled.
   */
  first: string | undefined;
  last: string | undefined;
  onChoose: (value: string) => void;
  fontSize: number;
}

/** A grid of days, months or years. */
export const Choices = ({ ref, name, columns, offset, choices, chosen, first, last, onChoose, fontSize }: Props) => {
  const now = today();
  // Seven columns give about 14.29% each; an offset of 3 then fills about 42.86% of the first
  // line.
  const width = `${100 / columns}%` as const;
  // "1402/01/05" begins with "1402/01" and with "1402", so its month and year are marked too. This
  // relies on months and days being padded to two digits.
  const isChosen = ({ value }: Choice) => !!chosen?.startsWith(value);
  const isAllowed = ({ value }: Choice) => isWithin(value, first, last);
  // The single choice marked as the grid's stop for the keyboard: the chosen one if it is on this
  // page, else the first allowed. If neither exists, none is marked.
  const stop = choices.find(isChosen) ?? choices.find(isAllowed);
  return (
    <View ref={ref} role="radiogroup" aria-label={name} tabIndex={-1} {...gridKeys.arrows(columns)} style={styles.grid}>
      {offset > 0 && <View style={{ width: `${(100 * offset) / columns}%` }} />}
      {choices.map((choice) => {
        // `name` is what a screen reader says; without one it reads the visible text.
        const { value, text, name: spoken = text } = choice;
        // Works by the same prefix rule, so the present month and year are outlined on their pages
        // as well.
        const isNow = now.startsWith(value);
        return (
          <Press
            key={value}
            role="radio"
            aria-checked={isChosen(choice)}
            aria-label={spoken}
            {...gridKeys.stop(choice === stop)}
            disabled={!isAllowed(choice)}
            onPress={() => onChoose(value)}
            style={[styles.place, { width }]}
          >
            <View
              style={[
                styles.face,
                isNow && styles.now,
                isChosen(choice) && styles.chosen,
                !isAllowed(choice) && styles.disabled,
              ]}
            >
              <CustomText
                textMessage={text}
                fontFamily={isNow || isChosen(choice) ? VazirFont.medium : VazirFont.thin}
                fontSize={fontSize}
                color={isChosen(choice) ? 'rgba(0,0,0,0.7)' : isNow ? Colors.primary : Colors.dark}
              />
            </View>
          </Press>
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', outlineWidth: 0 },
  place: { height: 44, padding: 2 },
  face: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: ROUND.medium },
  now: { borderWidth: 1, borderColor: Colors.button },
  chosen: { backgroundColor: Colors.button },
  disabled: { opacity: DISABLE_OPACITY },
});
