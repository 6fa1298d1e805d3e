/*
 * Checks that operator codes find their pictures, while unknown, inherited, empty and missing keys
 * find none.
 */
import { findImage, Images } from './images';

it('finds the logo of an operator by the code that the server sends, and nothing for one that it does not know', () => {
  expect(findImage('RIGHTEL')).toBe(Images.RIGHTEL);
  for (const code of ['SHATEL', 'constructor', '', undefined]) expect(findImage(code)).toBeUndefined();
});
