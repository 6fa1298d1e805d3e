/*
 * Holds the arrows as SVG path data by icon name. A single string is a whole icon; an array puts a
 * frame and an arrow together, so `ArrowUp` and `ArrowUpSquare` differ in the frame alone.
 */
import { box } from '../pen.mjs';
import { disc } from '../motifs.mjs';

export default {
  ArrowRight: 'M3.9 12h16.2M13.5 5.4l6.6 6.6-6.6 6.6',
  ArrowRight2: 'M5 12h14M13.2 6.2 19 12l-5.8 5.8',
  ArrowLeft: 'M15.2 5.5 8.7 12l6.5 6.5',
  ArrowLeft2: 'M19 12H5M10.8 6.2 5 12l5.8 5.8',
  ArrowUp: [disc, 'M12 16V7.9M8.3 11.6 12 7.9l3.7 3.7'],
  ArrowDown: [disc, 'M12 8v8.1M8.3 12.4l3.7 3.7 3.7-3.7'],
  ArrowUp3: 'M12 20.1V3.9M5.4 10.5 12 3.9l6.6 6.6',
  ArrowDown3: 'M12 3.9v16.2M5.4 13.5l6.6 6.6 6.6-6.6',
  ArrowUpSquare: [box(3.6, 3.6, 16.8, 16.8), 'M12 16V7.9M8.3 11.6 12 7.9l3.7 3.7'],
  ChevronUp: 'M5.5 15.2 12 8.7l6.5 6.5',
  Swap: 'M4.3 7.9l4-4v16.2M19.7 16.1l-4 4V3.9',
};
