import { createContext } from 'react';

/** True for everything that lies under the lock, while the app is locked. */
export const UnderLock = createContext(false);
