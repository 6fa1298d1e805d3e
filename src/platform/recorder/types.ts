export interface Recording {
  /**
   * Turns the microphone off, even if this rejects. Resolves with the recording's address, which the caller must
   * discard.
   */
  stop(): Promise<string>;
}

export interface Recorder {
  /** Turns the microphone on. Ask for the permission beforehand, with `rights`. */
  start(): Promise<Recording>;
}
