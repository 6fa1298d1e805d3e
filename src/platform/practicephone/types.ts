import type { BiometryType, Prompt } from '../keychain/types';
import type { Notification } from '../notifications/types';

/** What a phone can do and a browser cannot. */
export interface PracticePhone {
  biometryType(): BiometryType | null;
  /** Rejects as Android's prompt does: "code: 13, msg: …". */
  recogniseOwner(prompt: Prompt): Promise<void>;
}

/** Callbacks by which the practice phone sends events to the app. */
export interface Lines {
  link(url: string): void;
  notification(notification: Notification, how: { tapped: boolean }): void;
  back(): void;
}

/** `window.device`, with which developers and journeys do what a customer does on the phone outside the app. */
export interface Controls {
  /** The biometric check that is set up, or null. Kept over a reload. */
  biometry: 'Fingerprint' | 'FaceID' | 'TouchID' | null;
  /** "ask" shows a prompt, the others answer it without showing one. Kept over a reload. */
  prompt: 'ask' | 'accept' | 'cancel' | 'fail';
  openLink(url: string): void;
  push(notification: Partial<Notification>, how?: { tapped?: boolean }): void;
  goBack(): void;
}
