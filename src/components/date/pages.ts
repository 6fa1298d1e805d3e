import { WEEKDAYS } from '@/core/util/dates';
import { daysOf, isWithin, laterMonth, monthName, monthsOf, YEARS, yearOf, yearsAround } from './calendar';

export type Unit = 'day' | 'month' | 'year';

export interface Choice {
  value: string;
  text: string;
  /** What a screen reader says if the text alone isn't clear. */
  name?: string;
}

interface Page {
  title: string;
  columns: number;
  /** How many places stay empty before the first choice. */
  offset: number;
  choices: Choice[];
  /** The months that the previous and the next page show; undefined if nothing can be selected there. */
  before: string | undefined;
  after: string | undefined;
}

const DAY_COLUMNS = WEEKDAYS.length;

/** The page of choices for a month: its days, the months of its year, or the years around it. */
export function pageOf(unit: Unit, month: string, first?: string, last?: string): Page {
  const turn = (months: number, reached: string) =>
    isWithin(reached, first, last) ? laterMonth(month, months) : undefined;

  if (unit === 'day') {
    const days = daysOf(month);
    return {
      title: monthName(month),
      columns: DAY_COLUMNS,
      offset: days[0]?.weekday ?? 0,
      choices: days.map(({ day, weekday }) => {
        const text = String(Number(day.slice(-2)));
        return { value: day, text, name: `${WEEKDAYS[weekday]} ${text} ${monthName(month)}` };
      }),
      before: turn(-1, laterMonth(month, -1)),
      after: turn(1, laterMonth(month, 1)),
    };
  }

  const year = yearOf(month);
  if (unit === 'month') {
    return {
      title: year,
      columns: 3,
      offset: 0,
      choices: monthsOf(year).map(({ name, month: value }) => ({ value, text: name, name: `${name} ${year}` })),
      before: turn(-12, yearOf(laterMonth(month, -12))),
      after: turn(12, yearOf(laterMonth(month, 12))),
    };
  }

  const years = yearsAround(Number(year), first, last);
  const [start = year] = years;
  const end = years.at(-1) ?? year;
  return {
    title: `${start} تا ${end}`,
    columns: 5,
    offset: 0,
    choices: years.map((value) => ({ value, text: value })),
    before: turn(-12 * YEARS, String(Number(start) - 1)),
    after: turn(12 * YEARS, String(Number(end) + 1)),
  };
}
