import type { IconName } from '@/theme/icons';

export interface PlateLetter {
  title: string;
  /** The two digits that stand for the letter in a plate number. */
  value: string;
  /** Shown in place of the title. */
  icon?: IconName;
}

/** From left to right: two digits, the letter, three digits, the region. */
export interface PlateParts {
  ONE?: string;
  TWO?: PlateLetter;
  THREE?: string;
  FOUR?: string;
}

export const PLATE_DIGITS = { ONE: 2, THREE: 3, FOUR: 2 } as const;

// In the order of their codes, from "01".
const LETTERS = 'الف ب پ ت ث ج چ ح خ د ذ ر ز ژ س ش ص ض ط ظ ع غ ف ق ک گ ل م ن و ه ی G D S'
  .split(' ')
  .map((title, index): PlateLetter => ({
    title,
    value: String(index + 1).padStart(2, '0'),
    ...(title === 'G' && { icon: 'DisabledPeople' }),
  }));

/** The letters as the picker shows them: seven rows of five. */
export const CHARACTER = Array.from({ length: 7 }, (_, row) => LETTERS.slice(row * 5, row * 5 + 5));

export const findPlateNumberChar = (code: string) => LETTERS.find(({ value }) => value === code);

export function splitPlateNumber(plateNumber?: string | number | null): PlateParts {
  if (!plateNumber) return {};
  const text = String(plateNumber);
  return {
    ONE: text.slice(0, 2),
    TWO: findPlateNumberChar(text.slice(2, 4)),
    THREE: text.slice(4, 7),
    FOUR: text.slice(7, 9),
  };
}

/** The nine digits by which the bank identifies a plate. Undefined while a part is incomplete. */
export function plateNumberOf({ ONE = '', TWO, THREE = '', FOUR = '' }: PlateParts): string | undefined {
  const isComplete =
    ONE.length === PLATE_DIGITS.ONE && THREE.length === PLATE_DIGITS.THREE && FOUR.length === PLATE_DIGITS.FOUR;
  return isComplete && TWO ? ONE + TWO.value + THREE + FOUR : undefined;
}

/** A plate in one line of right-to-left text. */
export const formatRawPlateNumber = ({ ONE = '', TWO, THREE = '', FOUR = '' }: PlateParts) =>
  `${FOUR} ایران ${THREE} - ${TWO?.title ?? ''} - ${ONE}`;
