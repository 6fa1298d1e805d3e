import type { States } from '../gallery/types';
import { drawState } from './drawState';
import { modules } from './files';

describe.each(modules<{ states: States }>(/\.gallery\.tsx$/))('$file', ({ exports }) => {
  test.each(Object.entries(exports.states))('%s', async (_, State) => {
    expect(await drawState(State)).toEqual([]);
  });
});
