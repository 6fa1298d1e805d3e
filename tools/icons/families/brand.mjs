import { box, canvas, circle, coloured, moved, polygon, solid, thick } from '../pen.mjs';

const GREEN = '#00913e';
const GOLD = '#f3af31';

// The name in letters: a line 8 wide on a ground of 136 × 60.
const bowl = 'M23.3 40.6h-9.5a9.5 9.5 0 1 1 9.5-9.5v8c0 9.5-6.6 15.7-16.3 16.3';
const letters = ['M96.2 4.6v27a9 9 0 0 0 9 9h8.5a9 9 0 0 0 9-9v-8.1', moved(bowl, { x: 58.2 }), 'M49.9 24.3v14.8c0 9.5-6 15.7-15.3 16.3', bowl];
const diamond = (x) => polygon(`${x - 6.3},8.1 ${x},1.8 ${x + 6.3},8.1 ${x},14.4`, 1.5);
const dots = [115.5, 129.9].map((x) => solid(diamond(x)));

/** The name on a canvas of another width. */
const name = (width, letterColour, dotColour) => {
  const scale = width / 136;
  const fit = (d) => moved(d, { scale });
  return canvas(width, Math.ceil(60 * scale), [
    coloured(letterColour, ...letters.map((d) => thick(Math.round(800 * scale) / 100, fit(d)))),
    coloured(dotColour, ...dots.map(({ area }) => ({ area: fit(area) }))),
  ]);
};

// The bank's mark: a ring that opens to the upper right, around a dot.
const ring = (x, y, r) => {
  const [u, v] = [Math.cos(-0.71), Math.sin(-0.71)].map((part) => part * r);
  return thick(r * 0.38, `M${x + r} ${y}A${r} ${r} 0 1 1 ${x + u} ${y + v}`);
};
const bankMark = (x, y, r) => [ring(x, y, r), solid(circle(x, y, r * 0.31))];

export default {
  // Letters follow `fill`; the dots `stroke`, if it is given too.
  Logo: name(136, 'fill'),
  LogoGreen: name(136, GREEN, GOLD),
  TavoroTag: name(28, GREEN, GOLD),
  SelvaneVertical: coloured('fill', bankMark(12, 12, 8.1)),
};
