import { AppState, type AppStateStatus } from 'react-native';
import type { AppStateService, State } from './types';

const read = (status: AppStateStatus): State => (status === 'active' || status === 'inactive' ? status : 'background');

export const appState: AppStateService = {
  current: () => read(AppState.currentState),
  listen: (listener) => {
    const subscription = AppState.addEventListener('change', (status) => listener(read(status)));
    return () => subscription.remove();
  },
};
