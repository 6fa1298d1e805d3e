/*
 * Checks that `flatten` gives every cell a key of its own, and that keys last when a section
 * grows.
 */
import { flatten, keyFromFields } from './sections';

const keys = (entries: readonly { key: string }[]) => entries.map(({ key }) => key);

test('a transfer and its fee under one number are two rows, and so are days that come twice', () => {
  // Joined, the fields of all three rows read "R71", so only the added numbers tell them apart:
  // "R71", "R71#1" and "R71#2".
  const rows = [
    { reference: 'R7', id: 1 },
    { reference: 'R7', id: 1 },
    { reference: 'R', id: 71 },
  ];
  const sections = [
    { title: '2026-06-20', data: rows },
    { title: '2026-06-20', data: rows },
  ];
  const entries = flatten(sections, keyFromFields('reference-id'));
  // Two sections, each with one header and three rows: eight different keys.
  expect(new Set(keys(entries)).size).toBe(2 * (1 + 3));
});

test('rows keep their keys when a further page continues their day', () => {
  const byId = ({ id }: { id: number }) => String(id);
  const before = flatten([{ title: 'today', data: [{ id: 1 }, { id: 2 }] }], byId);
  const after = flatten([{ title: 'today', data: [{ id: 1 }, { id: 2 }, { id: 3 }] }], byId);
  expect(keys(after)).toEqual(expect.arrayContaining(keys(before)));
});
