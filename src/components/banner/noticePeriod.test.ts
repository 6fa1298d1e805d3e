/*
 * Checks when a notice's period ends and that closing it starts a new one, with storage kept in
 * memory and the clock set by hand.
 */
import { storeData } from '@/core/storage/records';
import { restartPeriod, startPeriod } from './noticePeriod';

// The records outlive a single test, so each test uses a key of its own. They are created inside
// the factory because Jest hoists the mock above the file's other declarations.
jest.mock('@/core/storage/records', () => {
  const records: Record<string, object> = {};
  const keep = async (key: string, record: object) => {
    records[key] = record;
  };
  return { getData: async (key: string) => records[key], storeData: jest.fn(keep) };
});

const DAYS = 24 * 3600;
const PERIOD = 3 * DAYS;
const FIRST = 1_800_000_000;
/**
 * Takes seconds, as the stored time does, and turns them into the milliseconds that `Date.now`
 * returns.
 */
const at = (seconds: number) => jest.spyOn(Date, 'now').mockReturnValue(seconds * 1000);

// The limit is inclusive: at a difference of 259,200 seconds the notice is shown, at 259,201 it
// isn't.
test('a notice is shown for three days from when it was first seen, the last second included', async () => {
  at(FIRST);
  expect(await startPeriod('number', PERIOD)).toBe(true);
  expect(storeData).toHaveBeenCalledWith('number', { today: FIRST });
  at(FIRST + PERIOD);
  expect(await startPeriod('number', PERIOD)).toBe(true);
  at(FIRST + PERIOD + 1);
  expect(await startPeriod('number', PERIOD)).toBe(false);
});

// Counted from the first view, the last check would be two periods late and give false. Counted
// from the closing it is exactly one period, which still passes.
test('the period of a notice that was closed begins again', async () => {
  at(FIRST);
  await startPeriod('referral', PERIOD);
  at(FIRST + PERIOD);
  await restartPeriod('referral');
  at(FIRST + 2 * PERIOD);
  expect(await startPeriod('referral', PERIOD)).toBe(true);
});
