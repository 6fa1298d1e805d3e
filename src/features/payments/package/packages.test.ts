import { packageChargeValidator, packagesOf, periodsOf } from './packages';

const offer = (packageId: number, periodType: string, amount: number | string, chargeType = 'CREDIT') => ({
  packageId,
  periodType,
  amount,
  amountWithTax: 1,
  chargeType,
});

const packages = [
  offer(1, 'ماهانه', '200000'),
  offer(2, '30', 1),
  offer(3, 'روزانه', 1),
  offer(4, '7', 1),
  offer(5, 'ماهانه', '90000'),
  offer(6, 'ماهانه', 200_000),
  offer(7, 'ماهانه', 1, 'PERMANENT'),
];

it('lists the durations of a kind of SIM card, whole numbers first', () => {
  expect(periodsOf(packages, 'CREDIT')).toEqual(['7', '30', 'ماهانه', 'روزانه']);
  expect(periodsOf(packages, 'DATA')).toEqual([]);
});

it('lists the packages of a duration by their price before tax', () => {
  expect(packagesOf(packages, 'CREDIT', 'ماهانه').map(({ packageId }) => packageId)).toEqual([5, 1, 6]);
});

it.each([
  ['09121234567', ''],
  ['', 'شماره همراه الزامی است.'],
  ['0912123456', 'شماره همراه باید 11 کاراکتر باشد.'],
  ['09351234567', 'شماره همراه اشتباه است.'],
  ['0912 123456', 'شماره همراه اشتباه است.'],
])('judges the mobile number "%s"', (phoneNumber, message) => {
  const result = packageChargeValidator.validate({ phoneNumber, operators: { MCI: [912] } });
  expect(result.phoneNumber.message).toBe(message);
});
