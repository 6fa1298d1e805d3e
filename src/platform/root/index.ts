import { registerRootComponent } from 'expo';
import type { Mount } from './types';

export const mount: Mount = (app) => registerRootComponent(app);
