interface Cell {
  key: string;
  kind: string;
}

/**
 * The positions of the cells in a long list. They are calculated from each cell's own height once it has been measured;
 * until then from the height of the first measured cell of its kind.
 */
export class Heights {
  private readonly known = new Map<string, number>();
  private readonly typical = new Map<string, number>();
  private cells: readonly Cell[] = [];
  private offsets: number[] = [];

  learn({ key, kind }: Cell, height: number) {
    // While another screen covers the list, its cells have no height.
    if (!height || this.known.get(key) === height) return;
    this.known.set(key, height);
    if (!this.typical.has(kind)) this.typical.set(kind, height);
    this.cells = [];
  }

  place(cells: readonly Cell[], index: number) {
    if (this.cells !== cells) this.add(cells);
    const offset = this.offsets[index] ?? 0;
    return { index, offset, length: (this.offsets[index + 1] ?? offset) - offset };
  }

  private add(cells: readonly Cell[]) {
    let end = 0;
    this.cells = cells;
    this.offsets = [0, ...cells.map(({ key, kind }) => (end += this.known.get(key) ?? this.typical.get(kind) ?? 60))];
  }
}
