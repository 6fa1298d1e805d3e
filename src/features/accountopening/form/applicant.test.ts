/*
 * Checks the earliest issue date, and how values travel from the bank's answer into the form and
 * back into a request body.
 */
import { bodyOf, calcMinimumDate, initialValues } from './applicant';

// The rows cover missing zeros, the end of a 31-day month, the last day of a leap year and input
// without a date.
test.each([
  ['1370/1/5', '1370/01/06'],
  ['1370/06/31', '1370/07/01'],
  ['1399/12/30', '1400/01/01'],
  [undefined, undefined],
  ['unknown', undefined],
])('somebody born on %s has a certificate of %s at the earliest', (birthDate, earliest) => {
  expect(calcMinimumDate(birthDate)).toBe(earliest);
});

test('a correction in a later run starts from what the bank holds, and sends back the gender', () => {
  const information = { married: true, gender: 'FEMALE', postalCode: '1234567890' };
  expect(bodyOf(initialValues({ information, serialNumber: '1K23456789' }))).toEqual({
    ...information,
    serialNumber: '1K23456789',
    depositGroup: null,
  });
});

// toEqual ignores undefined keys, so postalCode, issueDate and gender needn't be listed.
test('a serial read from a new photo replaces the one sent before', () => {
  const lastSent = { married: false, serialNumber: '1A11111111', province: { id: 1, title: 'تهران' } };
  expect(initialValues({ information: { serialNumber: '2B22222222' } }, lastSent)).toEqual({
    ...lastSent,
    serialNumber: '2B22222222',
  });
});
