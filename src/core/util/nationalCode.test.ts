import { isNationalCodeValid, validateSerialNumber } from './nationalCode';

it.each([
  ['0012345679', true],
  ['0000000000', true],
  ['0012345678', false],
  ['001234567', false],
  ['00123456790', false],
  ['۰۰۱۲۳۴۵۶۷۹', false],
  ['', false],
])('national code %s is valid: %s', (code, valid) => {
  expect(isNationalCodeValid(code)).toBe(valid);
});

it.each([
  ['1A23456789', undefined, true],
  ['1a23456789', '0012345679', true],
  ['1234567890', '0012345679', true],
  ['0012345679', '0012345679', false],
  ['0012345679', undefined, false],
  ['0012345678', undefined, true],
  ['AA23456789', undefined, false],
])('serial %s of a card whose national code is %s is accepted: %s', (serial, nationalCode, accepted) => {
  expect(validateSerialNumber(serial, nationalCode)).toBe(accepted);
});
