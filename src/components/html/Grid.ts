import type { Cell, Table } from './types';

const LARGEST_SPAN = 20;

const span = (count: string | undefined) => Math.min(Math.max(Number.parseInt(count ?? '', 10) || 1, 1), LARGEST_SPAN);

/** Assigns the cells of an HTML table to columns, also beside cells that span several rows. */
export class Grid {
  readonly table: Table = { type: 'table', rows: [] };
  private row: Cell[] = [];
  private column = 0;
  /** For each column, how many more rows the cell above takes. */
  private readonly taken: number[] = [];

  startRow() {
    this.row = [];
    this.column = 0;
    this.table.rows.push(this.row);
  }

  add(isHeading: boolean, columns: string | undefined, rows: string | undefined) {
    this.passTaken();
    const cell: Cell = { isHeading, width: span(columns), blocks: [] };
    this.row.push(cell);
    for (let end = this.column + cell.width; this.column < end; this.column++) this.taken[this.column] = span(rows) - 1;
    return cell;
  }

  /** Skips the columns that are covered by cells above. */
  passTaken() {
    for (let rows = this.taken[this.column]; rows; rows = this.taken[this.column]) {
      this.taken[this.column++] = rows - 1;
      this.row.push({ isHeading: false, width: 1, blocks: [] });
    }
  }
}
