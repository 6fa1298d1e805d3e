import type { AppStateService } from './types';

const current = () => (document.visibilityState === 'visible' ? 'active' : 'background');

export const appState: AppStateService = {
  current,
  listen: (listener) => {
    const tell = () => listener(current());
    document.addEventListener('visibilitychange', tell);
    return () => document.removeEventListener('visibilitychange', tell);
  },
};
