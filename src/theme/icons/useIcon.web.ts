import { useSyncExternalStore } from 'react';
import type { Icon } from './draw';
import { firstIcons } from './first';

let icons: Readonly<Partial<Record<string, Icon>>> = Object.assign(Object.create(null), firstIcons);
let loading: Promise<void> | undefined;
const waiting = new Set<() => void>();

// The whole set comes with the code of the sign-in. Without a connection, the next icon that is mounted tries again.
const loadAll = () =>
  import('./index').then(
    ({ Icons }) => {
      icons = Icons;
      for (const redraw of waiting) redraw();
    },
    () => (loading = undefined),
  );

const subscribe = (redraw: () => void) => {
  waiting.add(redraw);
  loading ??= loadAll();
  return () => void waiting.delete(redraw);
};

export const useIcon = (name: string | undefined): Icon | undefined =>
  useSyncExternalStore(subscribe, () => icons[name ?? '']);
