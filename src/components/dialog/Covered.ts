import { createContext } from 'react';

/** True around pages that wait behind the password: phones draw dialogs over everything, the password included. */
export const Covered = createContext(false);
