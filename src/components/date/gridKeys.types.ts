/** A grid of choices is one stop on the way through a page; the arrow keys lead through it. Phones do without. */
export interface GridKeys {
  /** Properties of the grid. */
  arrows(columns: number): object;
  /** Properties of a choice in it. */
  stop(isStop: boolean): { tabIndex?: 0 | -1 };
}
