export type RightTo = 'camera' | 'microphone' | 'contacts' | 'notifications';

export interface Right {
  status: 'granted' | 'denied' | 'undetermined';
  /** False when the customer refused for good: only the system's settings help then. */
  canAskAgain: boolean;
}

export interface Rights {
  status(to: RightTo): Promise<Right>;
  /** Shows the system's prompt, unless the customer has answered it for good. */
  request(to: RightTo): Promise<Right>;
  /**
   * Opens the app's page in the system's settings. Browsers have no such page, so there a dialog tells where to look.
   */
  openSettings(): Promise<void>;
}
