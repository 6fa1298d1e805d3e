/*
 * Draws the icons for investments, driving services and credit scores, and a few single ones. Most
 * are motifs or shared strokes with a symbol, but the score bands and their arrows are computed
 * from a list of distances and spread into the export by name.
 */
import { box, canvas, circle, coloured, dot, opened, polygon, sign, signed, solid, thick } from '../pen.mjs';
import { car, card, disc } from '../motifs.mjs';

const GREEN = '#00913e';
const RED = '#d93025';
const GOLD = '#f3af31';

/**
 * A stem with two leaves, whose foot is at 12,20.4. The ground line in `investmentItem` has the
 * same height and is centred on it, from 7.4 to 16.6.
 */
const sprout = 'M12 20.4v-8.2M12 12.2c-.1-4.4 3-7.4 8.4-7.4.1 5-3 7.6-8.4 7.4M12 15.6c-4.9.2-8.2-2.2-8.4-7.2 5.1 0 8.3 2.6 8.4 7.2';
const axes = 'M3.6 3.6v13.8a3 3 0 0 0 3 3h13.8';
const text = 'M6.4 9.2h6.2M6.4 13h3.4';
/**
 * A seal with two tails, joined into one path.
 */
const ribbon = `${circle(16.6, 14.2, 2.8)}M14.9 17v4.2l1.7-1 1.7 1V17`;
const eyes = [dot(9, 10), dot(15, 10)];

// The four bands are icons of 100 width each, which overlap. They begin at these distances from the right.
const starts = [10, 75, 150, 230, 310];
/**
 * Each colour gives two pairs of name and drawing, and `flatMap` puts them all in one list for
 * `Object.fromEntries`. The band's name contains an invisible zero-width non-joiner, so a lookup
 * without that character finds nothing.
 */
const levels = [RED, GOLD, '#14b573', GREEN].flatMap((colour, i) => {
  // The width that shows is the distance to the next start: the first band has 75 - 10 = 65, so it
  // begins at 35.
  const left = 100 - (starts[i + 1] - starts[i]);
  // The arrow points at the middle of the visible band: (35 + 99) / 2 = 67, with its base from 62
  // to 72.
  const middle = (left + 99) / 2;
  // The outer ends of the whole scale, right of the first band and left of the last, get 3.4; the
  // ends where bands meet get 1.
  const [start, end] = [i === 0 ? 3.4 : 1, i === 3 ? 3.4 : 1];
  return [
    [`Scoring\u200cborder${i + 1}`, canvas(100, 7, coloured(colour, solid(polygon(`${left},0,${end} 99,0,${start} 99,7,${start} ${left},7,${end}`))))],
    [`ScoringBorderArrow${i + 1}`, canvas(100, 5, coloured(colour, solid(polygon(`${middle},0 ${middle + 5},5 ${middle - 5},5`, 0.8))))],
  ];
});

/**
 * Here x,y is the centre, and the tips are 6.3 away. The lower ones in `iran`, at a height of 54,
 * end at 60.3, just inside the canvas of 62.
 */
const diamond = (x, y) => solid(polygon(`${x - 6.3},${y} ${x},${y - 6.3} ${x + 6.3},${y} ${x},${y + 6.3}`, 1.5));
const iran = canvas(126, 62, coloured('#050505',
  thick(8, 'M122 4.6v36M104 24.3v7.3a9 9 0 0 1-9 9H78M78 27v12.1c0 9.5-6 15.7-15.3 16.3M48 4.6v36M32 25v13a14 14 0 0 1-28 0v-4'),
  diamond(91, 54), diamond(105.4, 54), diamond(18, 24),
));

/**
 * `Happy` and `Sad` share the circle and the eyes. The mouth runs from left to right in both, and
 * the arc's last flag bends it: 0 makes it sag into a smile, 1 arches it.
 */
export default {
  investmentsFund: [axes, 'M7.6 15.6l4-4 2.8 2.8 5.9-5.9M16 8.5h4.3v4.3'],
  investmentItem: [sprout, 'M7.4 20.4h9.2'],
  issueInvestment: signed(sprout, sign.plus),
  investmentRevoke: signed(sprout, sign.minus),
  investmentRequests: [box(5, 2.8, 14, 18.4), 'M8.6 16.6v-2.4M12 16.6v-5M15.4 16.6V8.8'],
  investmentEmpty: [axes, dot(8.4, 15.2), dot(13.2, 15.2), dot(18, 15.2)],
  govahi: opened([card, text], ribbon),
  revokedStock: signed([card, text], sign.cross),

  DrivingTransfer: [signed(car, sign.out), dot(7, 14.5)],
  PayDrivingOffence: [box(7.2, 2.8, 9.6, 18.4, 2.6), 'M7.2 9 3.8 6.9M7.2 15.4l-3.4-2.1M16.8 9l3.4-2.1M16.8 15.4l3.4-2.1', dot(12, 7.2, 1.3), dot(12, 12, 1.3), dot(12, 16.8, 1.3)],
  DrivingNegativePoint: signed([disc, circle(12, 12, 2.2), 'M3.2 11.2h6.6M14.2 11.2h6.6M12 14.2v6.7'], sign.minus),
  DrivingRisk: [box(4.4, 8.1, 15.2, 5.2, 2), 'M6.1 8.1l1.2-3.5a2.6 2.6 0 0 1 2.5-1.8h4.4a2.6 2.6 0 0 1 2.5 1.8l1.2 3.5M9.4 16.3c-3.4 1.6.8 3.3-2.2 4.9M17 16.3c-3.4 1.6.8 3.3-2.2 4.9'],
  DisabledPeople: [circle(10, 4.6, 1.8), 'M10 9v5h5.4l2.6 5 2-.9M10 10.8h4.4M7 12.2a5.4 5.4 0 1 0 7.2 6.8'],
  IranWord: iran,
  Happy: coloured(GREEN, disc, ...eyes, 'M8.2 14.2a4.9 4.9 0 0 0 7.6 0'),
  Sad: coloured(RED, disc, ...eyes, 'M8.4 16.2a4.7 4.7 0 0 1 7.2 0'),
  ...Object.fromEntries(levels),
};
