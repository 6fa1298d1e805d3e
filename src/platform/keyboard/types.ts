export interface Keyboard {
  dismiss(): void;
  /** Tells how much of the screen's lower end the keyboard covers, 0 when it has gone, and where it begins. */
  listen(listener: (height: number, top: number) => void): () => void;
}
