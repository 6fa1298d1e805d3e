export interface Notification {
  title: string;
  message: string;
  /** What the bank sends along: where a press leads, for instance. */
  data: Record<string, unknown>;
  /** The channel on which Android shows the notification. */
  channel?: string;
}

export interface Notifications {
  /** Android shows notifications on channels, which the customer can switch off one by one. */
  addChannel(id: string, name: string): Promise<void>;
  /** The address the bank sends notifications to: Google's on Android, Apple's on iPhones. Rejects without one. */
  token(): Promise<string>;
  /** Calls back for notifications that arrive while the app is open. The system doesn't show them: use `show`. */
  listen(listener: (notification: Notification) => void): () => void;
  /** Calls back for notifications that the customer has tapped, including the one that started the app. */
  listenToTaps(listener: (notification: Notification) => void): () => void;
  show(notification: Notification): Promise<void>;
}
