// Importing 'expo' itself would bring all of its modules into the first load.
import registerRootComponent from 'expo/src/launch/registerRootComponent';
import { flushSync } from 'react-dom';
import type { Mount } from './types';

// Browsers cache compiled functions for the next visit, but only those that were compiled before the script has ended.
// Left to itself, React renders after that, and most functions would be compiled again at each visit.
export const mount: Mount = (app) => flushSync(() => registerRootComponent(app));
