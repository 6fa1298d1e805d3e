/** How a run of words differs from the text around it. */
export interface Mark {
  face?: 'bold' | 'thin';
  isSlanted?: boolean;
  line?: 'underline' | 'line-through';
  color?: string;
  link?: string;
}

export interface Run {
  text: string;
  mark: Mark;
}

export interface Paragraph {
  type: 'paragraph';
  /** The level of a heading, from 1 to 6. */
  level?: number;
  /** Leaves a space before the next block. */
  isSpaced: boolean;
  isCentred: boolean;
  runs: Run[];
}

export interface List {
  type: 'list';
  /** The number of the first item; undefined for a list with bullets. */
  first?: number;
  items: Block[][];
}

export interface Cell {
  isHeading: boolean;
  /** The number of columns that the cell spans. */
  width: number;
  blocks: Block[];
}

export interface Table {
  type: 'table';
  rows: Cell[][];
}

export interface Picture {
  type: 'picture';
  uri: string;
  alt?: string;
  width?: number | `${number}%`;
  link?: string;
  isCentred: boolean;
}

export type Block = Paragraph | List | Table | Picture | { type: 'line' };
