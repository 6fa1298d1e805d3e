import { useSyncExternalStore } from 'react';
import { stage } from './stage';

/** Whether a tour is running. It ends when a sheet or a dialog opens beneath it. */
export const useIsTouring = () => useSyncExternalStore(stage.subscribe, () => stage.running() !== undefined);
