import { useSyncExternalStore } from 'react';
import { PAGE } from './LayerKey';
import { stack } from './stack';

/** Whether a sheet or a dialog lies over the pages. */
export const useIsCovered = () => useSyncExternalStore(stack.subscribe, () => stack.topKey() !== PAGE);
