import { createContext } from 'react';

/** The key of the layer that contains all pages. Each sheet and each dialog is a separate layer with its own key. */
export const PAGE = 'page';

/** The key of the layer in which a component is rendered; undefined for what covers all layers, such as the lock. */
export const LayerKey = createContext<string | undefined>(undefined);
