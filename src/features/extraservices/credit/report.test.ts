/*
 * Checks the edges of the grade table, the score texts that must give no grade, and the identity
 * rows of a customer without data.
 */
import { calculateScore, identityRows, scoreOf } from './report';

test.each([
  [0, 'E3'],
  [419, 'E3'],
  [420, 'E2'],
  ['512', 'D1'],
  [679, 'A2'],
  [680, 'A1'],
  [900, 'A1'],
  [419.5, undefined],
  [901, undefined],
  [-1, undefined],
  ['', undefined],
  [null, undefined],
  ['high', undefined],
])('the score %p has the grade %p', (_text, grade) => {
  // 419.5 has no grade because E3 ends at 419 and E2 begins at 420.
  expect(calculateScore(scoreOf({ getGeneratedReportV2DTO: { score: { Score: { _text } } } }))).toBe(grade);
});

test('guesses neither gender nor marriage', () => {
  expect(identityRows({}, { user: {} }).filter(({ value }) => value)).toEqual([]);
});
