import { registerRootComponent } from 'expo';
import { flushSync } from 'react-dom';
import type { Mount } from './types';

// Browsers cache compiled functions for the next visit, but only those that were compiled before the script has ended.
// Left to itself, React renders after that, and most functions would be compiled again at each visit.
export const mount: Mount = (app) => flushSync(() => registerRootComponent(app));
