import { dataOf } from './answers';
import type { Call, ReadOptions } from './request';

const FAILS = 'no answer';
const REFUSAL = { code: 'BLOCKED', title: 'مسدود', message: 'انجام نشد.' };
const NO_GIFTS = { presents: [], total: 0 };
const GIFTS: ReadOptions = { none: NO_GIFTS };
const CARDS: ReadOptions = { none: [] };

it.each<[Call['method'], ReadOptions | undefined, number, unknown, unknown?]>([
  ['GET', undefined, 200, { message: 'ok' }, FAILS],
  ['GET', undefined, 200, { status: 'ok' }, FAILS],
  ['GET', undefined, 200, '', FAILS],
  ['GET', undefined, 200, null, FAILS],
  ['GET', undefined, 200, {}],
  ['GET', undefined, 200, { status: 'ACTIVE', title: 'کارت', pan: '6815' }],
  ['GET', { none: null }, 200, '', null],
  ['GET', { none: null }, 200, {}],

  ['GET', GIFTS, 200, REFUSAL, FAILS],
  ['GET', GIFTS, 200, { total: 1, presents: null }, { total: 1, presents: [] }],
  ['GET', GIFTS, 200, { hasMoreData: false }, { hasMoreData: false, ...NO_GIFTS }],
  ['GET', GIFTS, 200, [], NO_GIFTS],
  ['GET', GIFTS, 200, null, NO_GIFTS],
  ['GET', GIFTS, 204, '', NO_GIFTS],
  ['GET', CARDS, 200, { message: 'ok' }, FAILS],
  ['GET', CARDS, 200, {}, []],
  ['GET', CARDS, 200, '', []],
  ['GET', CARDS, 200, [{ id: 1 }]],

  ['POST', undefined, 200, { message: 'ok' }],
  ['POST', undefined, 200, ''],
])('to a %s (%j), %s with %j is read as it is, or as %j', (method, options, status, data, read = data) => {
  const answer = () => dataOf({ method, path: '/x', options }, { status, headers: {}, data });
  if (read === FAILS) expect(answer).toThrow(FAILS);
  else expect(answer()).toEqual(read);
});
