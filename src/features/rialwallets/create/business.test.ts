import { bodyOf, bodyOfDetails, detailsOf } from './business';

const terminal = {
  terminalNo: 10203040,
  shopName: 'سفال',
  name: 'کاوه',
  lastName: 'سفالگر',
  postalCode: 1415893741,
  accountNo: '0200330041008',
};

it('sends a terminal’s values in the types in which they came', () => {
  expect(bodyOf(terminal)).toEqual({
    merchantName: 'سفال',
    posSerial: 10203040,
    postalCode: 1415893741,
    settlementAccount: '0200330041008',
  });
});

it('finds the same values in a terminal’s rows, whatever their order', () => {
  expect(bodyOfDetails(detailsOf(terminal).reverse())).toEqual({
    merchantName: 'کاوه سفالگر',
    posSerial: '10203040',
    postalCode: '1415893741',
    settlementAccount: '0200330041008',
    taxCode: '',
  });
});
