import { fromPhone } from '../practicephone';
import { watchEscape } from './escape';
import { watchHistory } from './history';
import { listen, pressBack } from './register';
import type { Back } from './types';

watchHistory(pressBack);
watchEscape(pressBack);
fromPhone.back.listen(pressBack);

export const back: Back = { listen, endApp: () => location.reload() };
