/*
 * Exercises both exits of `decodeBase64`: bytes joined into UTF-8 text, and the catch when `atob`
 * throws.
 */
import { decodeBase64 } from './base64';

it('reads the markup of a logo, Persian letters too, and nothing from what is no Base64', () => {
  expect(decodeBase64('PHN2Zz48dGV4dD7YqNin2YbaqTwvdGV4dD48L3N2Zz4=')).toBe('<svg><text>بانک</text></svg>');
  expect(decodeBase64('<svg/>')).toBe('');
});
