import type { WidgetSize } from '@/core/constants/widgets';
import { inRows } from './inRows';

it.each([
  ['', []],
  ['LSSMLS', [0, [1, 2], 3, 4, [5]]],
  ['MMM', [[0, 1], 2]],
  ['SLMS', [[0], 1, [2, 3]]],
  ['XMS', [0, [1, 2]]],
])('lays out "%s"', (sizes, rows) => expect(inRows([...sizes] as WidgetSize[])).toEqual(rows));
