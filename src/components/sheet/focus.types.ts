import type { HostInstance } from 'react-native';

/** Controls the focus of the keyboard and of screen readers. */
export interface Focus {
  /** Returns a function that moves the focus back to where it is now. */
  remember(): () => void;
  moveInto(view: HostInstance | null): void;
}
