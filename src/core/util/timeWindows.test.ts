import { checkLimitationByDate, type TimeWindow } from './timeWindows';

const WEDNESDAY = 4;

afterEach(() => jest.useRealTimers());

it.each([
  ['07:59:59', false],
  ['08:00:00', true],
  ['13:30:00', true],
  ['13:30:59', true],
  ['13:31:00', false],
])('at %s in Tehran a service that is open from 8:00 to 13:30 is open: %s', (time, open) => {
  jest.useFakeTimers({ now: new Date(`2024-03-20T${time}+03:30`) });
  expect(checkLimitationByDate([{ days: [0, WEDNESDAY], from: '8:00', to: '13:30' }])).toBe(open);
  expect(checkLimitationByDate([{ days: [3, 5], from: '00:00', to: '23:59' }])).toBe(false);
});

it('is limited by no day and no hour that the bank has left out', () => {
  jest.useFakeTimers({ now: new Date('2024-03-20T12:00+03:30') });
  const isOpen = (window: TimeWindow) => checkLimitationByDate([window]);
  expect([{}, { days: [WEDNESDAY] }, { from: '08:00' }].map(isOpen)).toEqual([true, true, true]);
  expect([{ days: [0] }, { to: '11:00', from: null }].map(isOpen)).toEqual([false, false]);
});

it('is always open without a list and never with an empty one', () => {
  expect([undefined, null, []].map(checkLimitationByDate)).toEqual([true, true, false]);
});
