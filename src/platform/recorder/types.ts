export interface Recording {
  /** Turns the microphone off, also if it rejects. Resolves with the address of the sound, which the caller discards. */
  stop(): Promise<string>;
}

export interface Recorder {
  /** Turns the microphone on. The right to it is asked for beforehand, with `rights`. */
  start(): Promise<Recording>;
}
