export interface Integrity {
  /** Whether the phone is rooted or jailbroken, so that other apps may read this one's data. */
  isBroken(): boolean;
}
