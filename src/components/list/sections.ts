import { uniqueKeys } from './keys';

export interface Section<Row> {
  /** Identifies the section, for instance by its day. The section's header decides how this is shown. */
  title: string;
  data: readonly Row[];
}

interface Part<Row> {
  key: string;
  section: Section<Row>;
}

/** A cell of a list with sections: a header or a row. */
export type Entry<Row> =
  (Part<Row> & { kind: 'header' }) | (Part<Row> & { kind: 'row'; row: Row; index: number; isLast: boolean });

export type RowKey<Row> = (row: Row, index: number) => string;

/** "receiptReference-id" means that these two fields identify a row. */
export function keyFromFields<Row extends object>(fields: string): RowKey<Row> {
  const [first = '', second = ''] = fields.split('-');
  return (row) => {
    const values = new Map<string, unknown>(Object.entries(row));
    return `${String(values.get(first))}${String(values.get(second))}`;
  };
}

/** Puts all sections into one flat list, so that a row in the last section is found as quickly as one in the first. */
export function flatten<Row>(sections: readonly Section<Row>[], keyOf: RowKey<Row>): Entry<Row>[] {
  const titles = uniqueKeys(sections, ({ title }) => title);
  return sections.flatMap((section, position): Entry<Row>[] => {
    const title = titles[position] ?? '';
    const keys = uniqueKeys(section.data, keyOf);
    return [
      { kind: 'header', key: `${title}:header`, section },
      ...section.data.map((row, index): Entry<Row> => {
        return {
          kind: 'row',
          key: `${title}/${keys[index]}`,
          section,
          row,
          index,
          isLast: index === section.data.length - 1,
        };
      }),
    ];
  });
}
