import { createContext } from 'react';

/** The key of the sheet or dialog in which a component is rendered; undefined on a page. */
export const LayerKey = createContext<string | undefined>(undefined);
