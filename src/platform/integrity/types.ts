export interface Integrity {
  /** Whether somebody has lifted the system's protection: a rooted or jailbroken phone. */
  isBroken(): boolean;
}
