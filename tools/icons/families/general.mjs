/*
 * Draws the general icons, such as those for adding, searching, editing and time. A plain string
 * or array holds lines, `filled` and `solid` make areas, and `hole` cuts a shape out of one. Icons
 * with a canvas of their own set their line width as well, because their units differ in size from
 * those of the others.
 */
import { box, canvas, circle, coloured, dot, filled, hole, moved, polygon, polyline, sign, signed, solid, thick } from '../pen.mjs';
import { bell, calendar, corners, disc, hands, phone, star, tick } from '../motifs.mjs';

/**
 * Kept apart from the bell, so that `BoldBell` can fill the bell and still draw this as a line.
 */
const clapper = 'M9.9 20.1a3.3 3.3 0 0 0 4.2 0';
// The half of the star that is filled first, from right to left.
const halfStar = solid(polygon('12,4 14.998,8.775,.4 21.51,9.81,1 16.85,14.476,.4 17.878,20.99,1 12,18'));
/**
 * One quotation mark. `Quotation` draws it twice, the second time 10.2 further right.
 */
const quote = 'M9.6 5.2c.6-.3 1.1.4.7.9-1.4 1.5-2.1 3-2.2 4.4a4 4 0 1 1-4.4 4c0-4 2.1-7.4 5.9-9.3z';

/**
 * `Repeat` is the mirror image of the arrow in `History`: each x is taken from 24, so 3.5 becomes
 * 20.5, and the arc's last flag changes from 1 to 0. `Copy` has the same coordinates as `front`
 * and `behind` in `cards.mjs`, so change them together if the copy icons are to stay alike. The
 * circle in `Clock` just fits its canvas of 13 × 15: with half the line it reaches 5.4 + 0.714
 * from 6.5,8.7, so it ends at about 12.6 on the right and 14.8 at the bottom. A wider line would
 * be cut off.
 */
export default {
  Plus: [disc, 'M12 7.9v8.2M7.9 12h8.2'],
  PlusLine: 'M12 4.3v15.4M4.3 12h15.4',
  Search: [circle(10.9, 10.9, 7.3), 'M16.3 16.3l4.4 4.4'],
  Filter: [circle(14.2, 7.4, 2.4), 'M3.4 7.4h8.4M16.6 7.4h4', circle(9.8, 16.6, 2.4), 'M3.4 16.6h4M12.2 16.6h8.4'],
  Edit: [polygon('2.8,21.2,1.2 4.3,15.7,.8 17,3,2 21,7,2 8.3,19.7,.8'), 'M13.9 6.1l4 4'],
  Delete: ['M4 6.6h16M8.9 6.6V5.3a1.9 1.9 0 0 1 1.9-1.9h2.4a1.9 1.9 0 0 1 1.9 1.9v1.3M6 6.6l.8 11.2a3 3 0 0 0 3 2.8h4.4a3 3 0 0 0 3-2.8L18 6.6M10.2 11.2v4.8M13.8 11.2v4.8'],
  Copy: [box(3.4, 8.8, 11.8, 11.8), 'M8.8 5.7a2.3 2.3 0 0 1 2.3-2.3h6.4a3 3 0 0 1 3 3v6.5a2.3 2.3 0 0 1-2.3 2.3'],
  Share: [circle(6.6, 5.8, 2.5), circle(17.9, 12, 2.5), circle(6.6, 18.2, 2.5), 'M8.8 7l6.9 3.8M8.8 17l6.9-3.8'],
  Scan: [corners, 'M3.5 12h17'],
  Calender: [calendar, dot(15.9, 14.5)],
  History: ['M3.5 3.9v5.2h5.2M3.5 9.1A9 9 0 1 1 3.1 13.2', hands],
  Repeat: 'M20.5 3.9v5.2h-5.2M20.5 9.1A9 9 0 1 0 20.9 13.2',
  Bell: [bell, clapper],
  Refresh: canvas(16, 18, coloured('stroke', thick(1.5, 'M14.6 2.2v4.2h-4.2M14.6 6.4A6.9 6.9 0 1 0 14.9 11.3')), { loose: true }),
  Clock: canvas(13, 15, coloured('stroke', thick(1.428, `${circle(6.5, 8.7, 5.4)}M4.9 1h3.2M6.5 8.7V5.9`)), { loose: true }),
  Drag: coloured('#65676a', 'M4.5 7.2h15M4.5 12h15M4.5 16.8h15'),
  Work: [box(2.8, 7.2, 18.4, 13.2), 'M8.4 7.2V6.1a2.3 2.3 0 0 1 2.3-2.3h2.6a2.3 2.3 0 0 1 2.3 2.3v1.1M2.8 11.7c5.9 2.5 12.5 2.5 18.4 0M12 12.5v2.2'],
  Voice: [box(8.3, 2.8, 7.4, 12, 3.7), 'M4.9 11.3a7.1 7.1 0 0 0 14.2 0M12 18.4v2.8'],
  TicksquareRound: [box(3.6, 3.6, 16.8, 16.8), tick],
  addFile: signed(['M5.2 5.8a3 3 0 0 1 3-3h5l5.6 5.6v9.8a3 3 0 0 1-3 3H8.2a3 3 0 0 1-3-3z', 'M13.2 2.8v3.6a2 2 0 0 0 2 2h3.6'], sign.plus),
  Mobile: [phone, 'M11 17.9h2'],
  TopUp: signed([phone, 'M11 6.2h2'], sign.plus),
  Minus: [disc, 'M7.9 12h8.2'],
  HalfStar: [star, halfStar],
  BoldBell: [filled(bell), clapper],
  Bookmark: polygon('6,2.8,3 18,2.8,3 18,21.2,.8 12,16.4,1 6,21.2,.8'),
  Tag: [polygon('12.2,3.1,2.4 20.9,3.1,3 20.9,11.8,2.4 11.7,21,2.6 3,12.3,2.6'), dot(16.5, 7.5)],
  Paste: [box(8.6, 2.8, 6.8, 4, 1.6), 'M8.6 4.6H8a3 3 0 0 0-3 3v10.6a3 3 0 0 0 3 3h8a3 3 0 0 0 3-3V7.6a3 3 0 0 0-3-3h-.6M12 10.8v5.8M9.4 14l2.6 2.6 2.6-2.6'],
  Quotation: coloured('#00913e', solid(quote), solid(moved(quote, { x: 10.2 }))),
  Event: [calendar, 'M8.8 14.9l2.3 2.3 4.1-4.3'],
  Image: [box(2.8, 4, 18.4, 16), circle(16, 8.8, 1.5), polyline('2.8,16.2 8.2,10.4,1.6 13.6,16,.6 16.4,13.2,1.2 21.2,17')],
  Play: filled(disc, hole(polygon('9.4,7.4,.8 17,12,.8 9.4,16.6,.8'))),
  Upload: 'M12 15.4V3.4M7.5 7.9 12 3.4l4.5 4.5M3.6 14.4v3.2a3 3 0 0 0 3 3h10.8a3 3 0 0 0 3-3v-3.2',
  Pakat: [polygon('3,10,2 12,3.8,2 21,10,2 21,20,3 3,20,3'), 'M3.5 11.6l7.2 4.4a2.4 2.4 0 0 0 2.6 0l7.2-4.4'],
  Package: [disc, 'M3.1 12h17.8M12 3.1c-2.6 2.5-3.9 5.5-3.9 8.9s1.3 6.4 3.9 8.9c2.6-2.5 3.9-5.5 3.9-8.9s-1.3-6.4-3.9-8.9z'],
  Money: [box(2.8, 5.4, 18.4, 13.2), circle(12, 12, 2.7), 'M6.4 11.4v1.2M17.6 11.4v1.2'],
  Message: canvas(22, 21, coloured('#000', [box(1.8, 3, 18.4, 15), 'M2.4 5.6l7 5a2.8 2.8 0 0 0 3.2 0l7-5']), { loose: true }),
};
