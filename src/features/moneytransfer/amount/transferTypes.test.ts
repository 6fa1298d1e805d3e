import { getWage, optionFor } from './transferTypes';

const STEPS = { base: 6000, stepLevel: 10_000_000, stepAmount: 2400 };

it.each([
  [2_000_000, { percentAmount: 0.1, min: 5000 }, 5000],
  [10_000_000, { percentAmount: 0.1, max: 8000 }, 8000],
  [1_234_567, { percentAmount: 0.02 }, 246],
  [3_000_000, { percentAmount: 0.29 }, 8700],
  [9_000_000, STEPS, 3600],
  [10_000_000, STEPS, 6000],
  [25_000_000, STEPS, 8400],
  [1000, { ...STEPS, base: 1000 }, 0],
  [1000, { base: 500 }, 500],
  [1000, undefined, 0],
])('charges %i rials by %j with %i', (amount, wage, fee) => {
  expect(getWage(amount, wage)).toBe(fee);
});

describe('on a Saturday at noon', () => {
  beforeAll(() => jest.useFakeTimers({ now: new Date('2026-12-26T12:00:30+03:30') }));
  afterAll(() => jest.useRealTimers());

  const paya = { id: 'paya', min: 900_000, max: 1_000_000, enabled: true, wage: { percentAmount: 1 } };
  const during = (...windows: [number, string, string][]) => ({
    enabledConditions: windows.map(([day, from, to]) => ({ days: [day], from, to })),
  });

  it.each([
    [900_000, {}, false, 'کارمزد 9٬000 ریال | محدوده تراکنش 900٬000 ریال تا 1٬000٬000 ریال'],
    [1_000_000, {}, false, 'کارمزد 10٬000 ریال'],
    [950_000, { enabled: false }, true, 'این سرویس موقتا غیرفعال است.'],
    [950_000, { enabled: false, ...during() }, true, 'این سرویس امروز غیرفعال می باشد.'],
    [950_000, during([6, '00:00', '23:59']), true, 'این سرویس امروز غیرفعال می باشد.'],
    [950_000, during([0, '8:00', '9:00'], [0, '13:00', '14:00']), true, 'در بازه زمانی 13:00 تا 14:00'],
    [950_000, during([0, '8:00', '12:00'], [0, '13:00', '14:00']), false, 'کارمزد 9٬500'],
  ])('judges %i rials with %j', (amount, changes, disable, words) => {
    expect(optionFor({ ...paya, ...changes }, amount)).toMatchObject({
      disable,
      subtitle: expect.stringContaining(words),
    });
  });

  it.each([899_999, 1_000_001])("tells the limits for %i rials, and doesn't call the transfer free", (amount) => {
    expect(optionFor(paya, amount)).toMatchObject({
      disable: true,
      subtitle: 'محدوده تراکنش 900٬000 ریال تا 1٬000٬000 ریال',
    });
  });
});
