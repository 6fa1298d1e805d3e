import type { BiometryType, Prompt } from '../keychain/types';
import type { Notification } from '../notifications/types';

/** What a phone can do and a browser cannot. */
export interface PracticePhone {
  biometryType(): BiometryType | null;
  /** Rejects as Android's prompt does: "code: 13, msg: …". */
  recogniseOwner(prompt: Prompt): Promise<void>;
}

/** What a phone has for the app. */
export interface Lines {
  link(url: string): void;
  notification(notification: Notification, how: { tapped: boolean }): void;
  back(): void;
}

/** `window.device`: developers and journeys do with it what a customer does to the phone around the app. */
export interface Controls {
  /** Kept over a reload, as a phone keeps its fingers. */
  biometry: 'Fingerprint' | 'FaceID' | 'TouchID' | null;
  /** "ask" draws the system's prompt, the others answer it without drawing. Kept over a reload. */
  prompt: 'ask' | 'accept' | 'cancel' | 'fail';
  openLink(url: string): void;
  push(notification: Partial<Notification>, how?: { tapped?: boolean }): void;
  goBack(): void;
}
