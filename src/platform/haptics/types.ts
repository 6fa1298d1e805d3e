export interface Haptics {
  /** A light tap, for a long press that has been taken. */
  tap(): void;
}
