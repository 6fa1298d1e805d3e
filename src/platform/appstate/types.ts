/** "inactive" is an iPhone between the two: a call comes in, or the customer looks at the other apps. */
export type State = 'active' | 'inactive' | 'background';

export interface AppStateService {
  current(): State;
  listen(listener: (state: State) => void): () => void;
}
