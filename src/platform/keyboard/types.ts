export interface Keyboard {
  dismiss(): void;
  /** Tells how much of the screen's lower end the keyboard covers, 0 when it has gone. */
  listen(listener: (height: number) => void): () => void;
}
