import type { DrawListsPromptly } from './types';

/** A phone's lists do so already. */
export const drawListsPromptly: DrawListsPromptly = () => undefined;
