import { darkenColor, lightenColor } from './colors';

it.each([
  ['#0074c1', 0.3, '#005187'],
  ['#fff', 0.05, '#f2f2f2'],
  ['rgba(0, 116, 193, 0.5)', 0.3, '#005187'],
  ['#d93025', 2, '#000000'],
])('darkens %s by %s to %s', (color, ratio, darker) => {
  expect(darkenColor(color, ratio)).toBe(darker);
});

it.each([
  ['#804040', 0.5, '#b56b6b'],
  ['#00913e', 30, '#ffffff'],
  ['#000', 1, '#000000'],
])('lightens %s by %s to %s', (color, ratio, lighter) => {
  expect(lightenColor(color, ratio)).toBe(lighter);
});
