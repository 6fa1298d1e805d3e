import { AppState, type AppStateStatus } from 'react-native';
import type { AppStateService, State } from './types';

/** An iPhone may not know yet while the app starts, which it does in sight unless it says otherwise. */
const read = (status: AppStateStatus): State => (status === 'background' || status === 'inactive' ? status : 'active');

export const appState: AppStateService = {
  current: () => read(AppState.currentState),
  listen: (listener) => {
    const subscription = AppState.addEventListener('change', (status) => listener(read(status)));
    return () => subscription.remove();
  },
};
