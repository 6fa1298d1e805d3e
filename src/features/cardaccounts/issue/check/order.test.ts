import { detailsOf, generateBodyApi } from './order';

const previewInfo = {
  deposit: '0200022222227',
  postalCode: '1234567890',
  province: { id: 17, title: 'فارس' },
  city: { id: 1701, title: 'شیراز' },
  address: 'خیابان ارم',
  no: '7',
  unit: '2',
  wage: 0,
};
const gift = { giftCardText: ' تولدت مبارک', giftCardAmount: '5000000' };

it('orders a debit card where no type and no design is given, without what belongs to a gift', () => {
  expect(generateBodyApi({ ...gift, type: null, previewInfo })).toEqual({
    type: 'DEBIT_CARD',
    accountNumber: '0200022222227',
    chargeAccountNumber: '0200022222227',
    postalCode: '1234567890',
    address: 'خیابان ارم',
    postalAddress: {
      province: 'فارس',
      provinceId: 17,
      city: 'شیراز',
      townId: 1701,
      street: 'خیابان ارم',
      houseNumber: '7',
      floor: '2',
    },
  });
});

it('sends a gift’s amount as a number', () => {
  const order = { ...gift, type: 'GIFT_CARD', previewInfo: { ...previewInfo, selectedTemplate: { id: 31 } } };
  expect(generateBodyApi(order)).toMatchObject({ amount: 5_000_000, textOnPan: ' تولدت مبارک', templateId: 31 });
});

it.each([
  [{ wage: 300_000 }, 'کارمزد', '300٬000 ریال '],
  [{ wage: '0' }, 'کارمزد', undefined],
  [{ wage: undefined }, 'کارمزد', undefined],
  [{ province: { id: 17 } }, 'آدرس', 'استان نامشخص، شهر شیراز، خیابان ارم، پلاک 7، واحد 2'],
])('with %j shows %s as %j', (changes, name, value) => {
  expect(detailsOf({ previewInfo: { ...previewInfo, ...changes } })).toContainEqual({ name, value });
});
