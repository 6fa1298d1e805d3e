/*
 * Leads the browser's history, Escape and the practice phone to the same `pressBack`, which asks
 * the handlers added through `back.listen`. The three sources are connected once, on import.
 */
import { fromPhone } from '../practicephone';
import { blockable } from './blockable';
import { watchEscape } from './escape';
import { watchHistory } from './history';
import { listen, pressBack } from './register';
import type { Back } from './types';

watchHistory(pressBack);
watchEscape(pressBack);
fromPhone.back.listen(pressBack);

export const back: Back = { ...blockable(listen), endApp: () => location.reload() };
