import type { ReactNode } from 'react';
import { newChannel } from './channel';

/** A question, camera or cropper that a browser draws for the app. On phones the system has its own. */
export interface Overlay {
  accessibilityLabel: string;
  content: ReactNode;
  onRequestClose: () => void;
  closed: Promise<unknown>;
}

/** The app shows them like its own dialogs, so that they lie beneath the lock. */
export const overlays = newChannel<Overlay>();
