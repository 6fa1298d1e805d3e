interface Cell {
  key: string;
  kind: string;
}

/** Where each cell of a long list lies: by its own height once it has been drawn, until then by that of the first of its kind. */
export class Heights {
  private readonly known = new Map<string, number>();
  private readonly typical = new Map<string, number>();
  private cells: readonly Cell[] = [];
  private offsets: number[] = [];

  learn({ key, kind }: Cell, height: number) {
    // A list on a screen that lies under another has no height at all.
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
