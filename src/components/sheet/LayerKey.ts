import { createContext } from 'react';

/** The layer of every page. Each sheet and dialog is a layer of its own, known by its key. */
export const PAGE = 'page';

/** The layer in which a component is rendered; undefined for what lies over all of them, such as the lock. */
export const LayerKey = createContext<string | undefined>(undefined);
