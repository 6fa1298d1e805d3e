import type { HostInstance } from 'react-native';

/** Where the keyboard and readers of the screen are. */
export interface Focus {
  /** Gives what leads back there. */
  remember(): () => void;
  moveInto(view: HostInstance | null): void;
}
