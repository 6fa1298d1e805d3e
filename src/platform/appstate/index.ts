import { AppState, type AppStateStatus } from 'react-native';
import type { AppStateService, State } from './types';

/** While the app starts, an iPhone may not know the state yet. The app is in sight then. */
const read = (status: AppStateStatus): State => (status === 'background' || status === 'inactive' ? status : 'active');

export const appState: AppStateService = {
  current: () => read(AppState.currentState),
  listen: (listener) => {
    const subscription = AppState.addEventListener('change', (status) => listener(read(status)));
    return () => subscription.remove();
  },
  onWake: () => () => undefined,
};
