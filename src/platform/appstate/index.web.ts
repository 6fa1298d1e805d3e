import type { AppStateService } from './types';

const current = () => (document.visibilityState === 'visible' ? 'active' : 'background');

const listen: AppStateService['listen'] = (listener) => {
  const tell = () => listener(current());
  document.addEventListener('visibilitychange', tell);
  return () => document.removeEventListener('visibilitychange', tell);
};

const TICK_MS = 1000;

export const appState: AppStateService = {
  current,
  listen,
  onWake: (listener) => {
    // The second clock can't be set, but may stop during the sleep.
    const read = () => [Date.now(), performance.now()] as const;
    let last = read();
    const timer = setInterval(() => {
      const [date, count] = last;
      last = read();
      const passed = Math.max(last[0] - date, last[1] - count);
      if (current() === 'active' && passed > 10 * TICK_MS) listener(passed / 1000);
    }, TICK_MS);
    // Out of sight, browsers slow the timer down.
    const stopListening = listen(() => (last = read()));
    return () => {
      clearInterval(timer);
      stopListening();
    };
  },
};
