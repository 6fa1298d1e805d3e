import { InteractionManager } from 'react-native';
import type { DrawListsPromptly } from './types';

const FRAME_MS = 16;

/**
 * Without a deadline the list waits for `requestIdleCallback`, which may not come for many seconds after a scroll: it
 * then stays blank and never asks for its next page.
 */
export const drawListsPromptly: DrawListsPromptly = () => InteractionManager.setDeadline(FRAME_MS);
