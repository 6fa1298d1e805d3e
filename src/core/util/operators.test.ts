import { checkPrefix, findOperator } from './operators';

const OPERATORS = { MCI: [910, 912], IRANCELL: [935, 912] };

it('finds the operator of a number, the first where two claim it', () => {
  expect(['09351112233', '09121112233', '09991112233', ''].map((number) => findOperator(number, OPERATORS))).toEqual([
    'IRANCELL',
    'MCI',
    undefined,
    undefined,
  ]);
});

it('takes prefixes that come as texts, and an operator without any', () => {
  const operators = { MCI: null, IRANCELL: ['935'] };
  expect([findOperator('09351112233', operators), checkPrefix('935', operators)]).toEqual(['IRANCELL', true]);
});

it('knows the beginnings of mobile numbers, and none before the bank has told them', () => {
  expect(['935', '999', ''].map((prefix) => checkPrefix(prefix, OPERATORS))).toEqual([true, false, false]);
  expect([checkPrefix('935', undefined), findOperator('09351112233', null)]).toEqual([false, undefined]);
});
