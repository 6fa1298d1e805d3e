export interface Network {
  /** False only when the device itself knows that it has no connection. */
  isOnline(): Promise<boolean>;
}
