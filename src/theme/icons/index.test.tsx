/*
 * Renders icons from the full table and checks the colours and sizes that reach the SVG elements.
 * `drawn` reduces an icon to those values, so the cases don't depend on its paths. The last tests
 * look at the table itself: exact names and a shared drawing.
 */
import { render } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Path, Svg } from 'react-native-svg';
import { type IconName, Icons } from './index';

function drawn(name: IconName, props: ComponentProps<typeof Svg> = {}) {
  const Icon = Icons[name];
  const screen = render(<Icon {...props} />);
  const { width, height, viewBox } = screen.UNSAFE_getByType(Svg).props;
  // An outline has a fill of "none" and shows its stroke; a filled area shows its fill.
  const colours = screen
    .UNSAFE_getAllByType(Path)
    .map(({ props: { fill, stroke } }) => (fill === 'none' ? stroke : fill));
  // The set drops repeated colours but keeps their order, so `Danger` has to give red before
  // white.
  return { width, height, viewBox, colours: [...new Set(colours)] };
}

// A stroke of "none" doesn't count as a colour, so the first case falls through to the fill.
test.each<[string, IconName, ComponentProps<typeof Svg>, string[]]>([
  ['an outline takes the fill', 'ArrowRight', { fill: '#fff', stroke: 'none' }, ['#fff']],
  ['an outline takes the stroke', 'Copy', { stroke: '#00913e', fill: undefined }, ['#00913e']],
  ['a filled icon takes the stroke too', 'StarFill', { stroke: '#00913e', fill: 'none' }, ['#00913e']],
  ['an icon is black without a colour', 'Home', {}, ['#000']],
  ['a status mark keeps its colours', 'Danger', { fill: 'blue', stroke: 'blue' }, ['#d93025', '#fff']],
  ['the countdown clock shows nothing without a stroke', 'Clock', { fill: 'blue' }, ['none']],
])('%s', (_, name, props, colours) => {
  expect(drawn(name, props).colours).toEqual(colours);
});

test('an icon has a size of its own, takes the one given, and fills its box when the given one is undefined', () => {
  expect(drawn('Home')).toMatchObject({ width: 24, height: 24 });
  expect(drawn('Home', { width: 16, height: 18 })).toMatchObject({ width: 16, height: 18, viewBox: '0 0 24 24' });
  // An undefined size overrides the natural 24, and with no other side to derive it from, it
  // becomes 100%.
  expect(drawn('Danger', { width: undefined, height: undefined })).toMatchObject({ width: '100%', height: '100%' });
});

test('a wide icon given only a height keeps its proportions', () => {
  expect(drawn('Scoring\u200cborder1', { width: undefined, height: 7 })).toMatchObject({ width: 100, height: 7 });
});

test('a larger canvas does not enlarge the retry arrow', () => {
  expect(drawn('Refresh', { width: 32, height: 36 })).toMatchObject({ width: 32, height: 36, viewBox: undefined });
});

test.each(['constructor', 'toString', '__proto__', 'home', 'Scoringborder1'])(
  '"%s" from outside is no icon',
  (name) => {
    expect(Icons[name as IconName]).toBeUndefined();
  },
);

test('deposits and normal transfers share one drawing', () => {
  expect(Icons.Normal).toBe(Icons.Deposit);
});
