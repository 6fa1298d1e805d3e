/** Forbids and allows screenshots and screen recordings, on Android only. Never fails. */
export interface ScreenCapture {
  forbid(): Promise<void>;
  allow(): Promise<void>;
}
