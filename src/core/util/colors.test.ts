/*
 * Pins exact hex values, so a change in how channels are scaled or rounded shows up here.
 */
import { darkenColor, lightenColor, paleColor, readableOn } from './colors';

// A ratio of 2 would make the lightness negative; it is clamped to 0, which is black.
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

it.each([
  ['#00913e', '#e0ffed'],
  ['#d93025', '#fbe6e5'],
])('the ground for %s is %s', (color, ground) => {
  expect(paleColor(color)).toBe(ground);
});

// The amber passes at the eleventh step, 44% darker; the grey has enough contrast at once.
it.each([
  ['#fffbe6', '#faad14', '#946403'],
  ['#f5f5f5', '#65676a', '#65676a'],
])('on %s words in %s are drawn in %s', (ground, color, shown) => {
  expect(readableOn(ground, color)).toBe(shown);
});
