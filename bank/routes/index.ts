import type { Route } from '../routing';
import { config } from './config';

/** Every feature of the bank. A new one is a file beside this one and a line here. */
export const routes: Route[] = [...config];
