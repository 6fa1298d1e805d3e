import { miladitoShamsi } from './dates';

const USUAL_AGE = 25;

/** For a calendar that asks for a birth date: it opens at a likely year and offers no day to come. */
export const birthDates = () => ({
  opensAt: `${Number(miladitoShamsi(Date.now(), 'jYYYY')) - USUAL_AGE}/01/01`,
  maximumDate: miladitoShamsi(Date.now(), 'jYYYY/jMM/jDD'),
});
