/** Keyboard navigation in a grid: it is a single tab stop, and the arrow keys move inside it. Phones don't need it. */
export interface GridKeys {
  /** The props of the grid. */
  arrows(columns: number): object;
  /** The props of a cell. `isStop` marks the one that gets the focus with the Tab key. */
  stop(isStop: boolean): { tabIndex?: 0 | -1 };
}
