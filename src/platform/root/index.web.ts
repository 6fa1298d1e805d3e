import { registerRootComponent } from 'expo';
import { flushSync } from 'react-dom';
import type { Mount } from './types';

// A browser keeps the functions that are compiled by the end of a script, for the customer's next visits. React would
// render later, and compile most of them anew each time.
export const mount: Mount = (app) => flushSync(() => registerRootComponent(app));
