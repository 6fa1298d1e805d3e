import type { DrawListsPromptly } from './types';

/** Lists on phones do this by themselves. */
export const drawListsPromptly: DrawListsPromptly = () => undefined;
