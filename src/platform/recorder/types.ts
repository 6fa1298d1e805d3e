export interface Recording {
  /**
   * Turns the microphone off, even if this rejects. Resolves with the recording's address, which the caller must
   * discard.
   */
  stop(): Promise<string>;
}

export interface Recorder {
  /**
   * Turns the microphone on. Ask for the permission beforehand, with `rights`. The caller stops the recording, also when
   * it is unmounted and when the app leaves sight.
   */
  start(): Promise<Recording>;
}
