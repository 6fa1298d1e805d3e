import type { InTurn } from './types';

export const inTurn: InTurn = (_, work) => work();
