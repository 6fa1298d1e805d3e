export interface Haptics {
  /** A short vibration, which confirms a long press. */
  tap(): void;
}
