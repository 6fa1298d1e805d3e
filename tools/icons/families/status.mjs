/*
 * Draws the icons for success, errors, warnings and progress. Most coloured ones come from badge,
 * a disc, or square, a rounded box, which paint the ground first and the white marks over it. The
 * uncoloured ones combine outlines with the same marks. The colours are fixed here.
 */
import { box, canvas, circle, coloured, dot, filled, hole, moved, opened, polygon, polyline, solid, thick } from '../pen.mjs';
import { disc, tick } from '../motifs.mjs';

const GREEN = '#14b573';
const RED = '#d93025';
const GOLD = '#f3af31';
const BLUE = '#2e78bd';
const WHITE = '#fff';

// Two crossing lines in one outline, so that they can be cut out as a single hole.
const crossing = polygon('-.9,-5,.9 .9,-5,.9 .9,-.9 5,-.9,.9 5,.9,.9 .9,.9 .9,5,.9 -.9,5,.9 -.9,.9 -5,.9,.9 -5,-.9,.9 -.9,-.9');
/**
 * Its centre is (12, 12), which suits both the disc of Cancel and the box of DeleteSquare.
 */
const cross = 'M9 9l6 6M15 9l-6 6';
/**
 * The stroke ends at (12, 14); the dot below it is added by Waiting.
 */
const question = 'M9.2 9.6a2.85 2.85 0 1 1 4.3 2.4c-.9.6-1.5 1-1.5 2';
const badge = (colour, ...marks) => [coloured(colour, solid(circle(12, 12, 9.7))), coloured(WHITE, ...marks)];
/**
 * This canvas is 22 wide, so its middle is 11 and not 12. Marks made for badge would sit off
 * centre here.
 */
const square = (colour, ...marks) => canvas(22, 22, [coloured(colour, solid(box(1, 1, 20, 20, 6))), coloured(WHITE, ...marks)], { loose: true });
/**
 * Only the left side. InProgress mirrors it and moves it by 24, so x 6.8 becomes 17.2 and the neck
 * at 10.6 becomes 13.4.
 */
const glassSide = polyline('6.8,3.2 6.8,8,2.4 10.6,12,1 6.8,16,2.4 6.8,20.8');

/**
 * In Clear, crossing is turned by 45 degrees before it moves to (12, 12), which is why it is drawn
 * around the origin.
 */
export default {
  Success: badge(GREEN, thick(1.8, tick)),
  Error: badge(RED, thick(1.8, cross)),
  Waiting: badge(GOLD, thick(1.8, question), dot(12, 16.9)),
  Tick: square(GREEN, thick(1.7, 'M6.6 11.4l3 3 5.8-6')),
  Danger: square(RED, thick(1.7, 'M11 6v5.6'), dot(11, 15.6, 1)),
  BlueInfo: badge(BLUE, thick(1.8, 'M12 11.3v5.2'), dot(12, 7.6)),
  InfoCircle: [disc, 'M12 11.4v4.9', dot(12, 7.9, 1.1)],
  Info: [thick(2.4, 'M12 10.8v8.4'), dot(12, 5.6, 1.7)],
  InfoSquare: [box(3.6, 3.6, 16.8, 16.8), 'M12 11.4v4.9', dot(12, 7.9, 1.1)],
  Error2: [thick(2.4, 'M12 4.8v8.4'), dot(12, 18.4, 1.7)],
  InProgress: ['M5.2 3.2h13.6M5.2 20.8h13.6', glassSide, moved(glassSide, { x: 24, mirror: true }), 'M11.2 17.7h1.6'],
  Warning: [coloured(GOLD, filled(polygon('12,2.3,2.2 21.7,19.7,2.2 2.3,19.7,2.2'))), coloured(WHITE, thick(1.8, 'M12 9.3v4.6'), dot(12, 17, 1.1))],
  Checked: 'M4.3 12.6l5.2 5.2L19.7 7',
  Close: 'M5.7 5.7l12.6 12.6M18.3 5.7 5.7 18.3',
  Cancel: [disc, cross],
  Clear: filled(disc, hole(moved(crossing, { x: 12, y: 12, turn: 45 }))),
  DeleteSquare: [box(3.6, 3.6, 16.8, 16.8), cross],
  TickSquare: opened(box(3.6, 4, 16.4, 16.4), 'M8.2 11.2l3.4 3.4 9-9.4'),
  Triangle: polygon('12,2.1,2.4 21.9,19.8,2.4 2.1,19.8,2.4'),
};
