import type { Route } from '../routing';
import { codes } from './codes';
import { config } from './config';
import { devices } from './devices';
import { identity } from './identity';
import { preferences } from './preferences';
import { signIn } from './signin';

/** Every feature of the bank. A new one is a file beside this one and a line here. */
export const routes: Route[] = [...codes, ...config, ...devices, ...identity, ...preferences, ...signIn];
