import { newestOnly } from './newestOnly';

it.each([
  ['one after the other', [0, 1, 2], [0, 1, 2]],
  ['an old one late', [1, 0, 2], [1, 2]],
  ['the newest first', [2, 0, 1], [2]],
])('takes answers that come %s', async (_, order, taken) => {
  const load = newestOnly();
  const take = jest.fn();
  const answers: ((call: number) => void)[] = [];
  const loads = [0, 1, 2].map(() => load(() => new Promise<number>((resolve) => answers.push(resolve)), take));
  for (const call of order) {
    answers[call]?.(call);
    await loads[call];
  }
  expect(take.mock.calls.flat()).toEqual(taken);
});
