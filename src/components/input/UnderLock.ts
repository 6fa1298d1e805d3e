import { createContext } from 'react';

/** True for everything beneath the password, while the app is locked. */
export const UnderLock = createContext(false);
