export interface Recording {
  /** Turns the microphone off, also if it rejects. Resolves with the address of the sound, which the caller discards. */
  stop(): Promise<string>;
}

export interface Recorder {
  /** Turns the microphone on. Ask for the permission beforehand, with `rights`. */
  start(): Promise<Recording>;
}
