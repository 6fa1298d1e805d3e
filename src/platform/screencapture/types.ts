/** Pictures and films of the screen, which only Android can forbid. Never fails. */
export interface ScreenCapture {
  forbid(): Promise<void>;
  allow(): Promise<void>;
}
