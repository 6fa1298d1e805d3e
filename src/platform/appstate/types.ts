/** Only iPhones are "inactive": during an incoming call, or while the customer switches between apps. */
export type State = 'active' | 'inactive' | 'background';

export interface AppStateService {
  current(): State;
  listen(listener: (state: State) => void): () => void;
  /** Calls back when a computer has slept with the app in sight, which changes no state, and tells for how long. */
  onWake(listener: (seconds: number) => void): () => void;
}
