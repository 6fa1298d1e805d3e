import type { DepositDetail } from '@/core/types/deposit';
import { closingStep, handleActionsBasedOnStatus } from './rules';

const deposit: DepositDetail = {
  id: 1,
  accountNumber: '0200022222227',
  status: 'ACTIVE',
  blockBalance: 0,
  currentBalance: 5,
};

test.each<[Partial<DepositDetail>, string]>([
  [{}, 'chooseTarget'],
  [{ currentBalance: 0 }, 'confirm'],
  [{ currentBalance: -1 }, 'refuse'],
  [{ currentBalance: undefined }, 'refuse'],
  [{ blockBalance: 1 }, 'releaseBlocks'],
  [{ blockBalance: undefined }, 'releaseBlocks'],
  [{ blockBalance: null as unknown as undefined }, 'releaseBlocks'],
  [{ blockBalance: 1, accountType: { code: '045' } }, 'refuse'],
])('closing a deposit with %p: %s', (fields, step) => {
  expect(closingStep({ ...deposit, ...fields })).toBe(step);
});

test.each([
  ['ACTIVE', ['برداشت از این سپرده', 'بستن سپرده']],
  ['BLOCKED', ['راکدی سپرده']],
  ['SEIZED', []],
  [undefined, []],
])('a deposit in status %p answers to %p', (status, titles) => {
  const handlers = { close: jest.fn(), transferFrom: jest.fn(), unfreeze: jest.fn() };
  const menu = handleActionsBasedOnStatus({ ...deposit, status }, handlers);
  expect(menu.filter(({ method }) => method).map(({ title }) => title)).toEqual(titles);
});
