import { box, canvas, circle, coloured, dot, filled, hole, moved, polygon, solid, thick } from '../pen.mjs';
import { disc, tick } from '../motifs.mjs';

const GREEN = '#14b573';
const RED = '#d93025';
const GOLD = '#f3af31';
const WHITE = '#fff';

// Two lines that cross make one hole.
const crossing = polygon('-.9,-5,.9 .9,-5,.9 .9,-.9 5,-.9,.9 5,.9,.9 .9,.9 .9,5,.9 -.9,5,.9 -.9,.9 -5,.9,.9 -5,-.9,.9 -.9,-.9');
const cross = 'M9 9l6 6M15 9l-6 6';
const question = 'M9.2 9.6a2.85 2.85 0 1 1 4.3 2.4c-.9.6-1.5 1-1.5 2';
const badge = (colour, ...marks) => [coloured(colour, solid(circle(12, 12, 9.7))), coloured(WHITE, ...marks)];
const square = (colour, ...marks) => canvas(22, 22, [coloured(colour, solid(box(1, 1, 20, 20, 6))), coloured(WHITE, ...marks)], { loose: true });

export default {
  Success: badge(GREEN, thick(1.8, tick)),
  Error: badge(RED, thick(1.8, cross)),
  Waiting: badge(GOLD, thick(1.8, question), dot(12, 16.9)),
  Tick: square(GREEN, thick(1.7, 'M6.6 11.4l3 3 5.8-6')),
  Danger: square(RED, thick(1.7, 'M11 6v5.6'), dot(11, 15.6, 1)),
  InfoCircle: [disc, 'M12 11.4v4.9', dot(12, 7.9, 1.1)],
  Info: [thick(2.4, 'M12 10.8v8.4'), dot(12, 5.6, 1.7)],
  Warning: [coloured(GOLD, filled(polygon('12,2.3,2.2 21.7,19.7,2.2 2.3,19.7,2.2'))), coloured(WHITE, thick(1.8, 'M12 9.3v4.6'), dot(12, 17, 1.1))],
  Checked: 'M4.3 12.6l5.2 5.2L19.7 7',
  Close: 'M5.7 5.7l12.6 12.6M18.3 5.7 5.7 18.3',
  Clear: filled(disc, hole(moved(crossing, { x: 12, y: 12, turn: 45 }))),
};
