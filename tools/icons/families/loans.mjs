/*
 * Draws the loan, deposit and document icons, some with fixed colours. The small helpers build
 * lists of shapes, and the order in a list is the painting order, so a white mark has to come
 * after the coloured area it lies on. Uncoloured entries are plain strokes or strokes with a sign.
 */
import { box, circle, coloured, dot, filled, moved, opened, polygon, sign, signed, solid, thick } from '../pen.mjs';
import { again, disc, hand, person, safe, wheel } from '../motifs.mjs';

const GREEN = '#00913e';
const GOLD = '#f3af31';
const WHITE = '#fff';

const sheet = 'M5.2 5.8a3 3 0 0 1 3-3h5l5.6 5.6v9.8a3 3 0 0 1-3 3H8.2a3 3 0 0 1-3-3z';
/**
 * Fits the slanted corner of sheet: it starts at (13.2, 2.8), where the top edge ends, and stops
 * at (18.8, 8.4), where the right side begins. Change both paths together.
 */
const fold = 'M13.2 2.8v3.6a2 2 0 0 0 2 2h3.6';
const friend = moved(person, { x: -1.9 });
/**
 * Without a mark of its own, the coin gets an upright line of 2 units through its centre: for y
 * 17.4, from 16.4 to 18.4.
 */
const gold = (x, y, mark = `M${x} ${y - 1}v2`) => [coloured(GOLD, solid(circle(x, y, 4.4))), coloured(WHITE, mark)];
/**
 * Only the first entry of the result of signed is kept. The gold disc then takes the place at the
 * same centre, (17.4, 17.4).
 */
const withCoin = (lines) => [coloured(GREEN, signed(lines, circle(17.4, 17.4, 3.6))[0]), gold(17.4, 17.4)];
const file = (colour, ...marks) => [coloured(colour, filled(sheet, fold)), coloured(WHITE, ...marks)];

export default {
  Loan: [box(8.2, 3, 12, 7, 1.8), dot(14.2, 6.5), hand],
  RecivedLoan: [circle(13.7, 6.7, 3.9), 'M13.7 5.8v1.8', hand],
  TotalLoan: [disc, 'M15.4 9V7.8H8.8l3.8 4.2-3.8 4.2h6.6V15'],
  LoanDark: [signed(box(2.8, 4.6, 18.4, 13.2), again), circle(9.4, 11.2, 2.5)],
  AddLoan: ['M14 2.9v6.8M10.6 6.3h6.8', hand],
  AddLoanColor: [coloured(GREEN, hand), gold(13.7, 6.5, 'M13.7 4.6v3.8M11.8 6.5h3.8')],
  LoanListColor: [coloured(GREEN, 'M13.4 5.4H3.6M13.4 12H3.6M13.4 18.6H7.6'), coloured(GOLD, [5.4, 12, 18.6].map((y) => dot(18.8, y, 2.2)))],
  OtherLoan: [signed(friend, box(13, 14.6, 8.4, 6, 1.6)), dot(17.2, 17.6, 1)],
  OtherLoanColor: withCoin(friend),
  LoanSheba: [withCoin(box(2.8, 4.2, 18.4, 14.6)), coloured(GREEN, 'M6.8 8v4.8M10 12.8V8h1.9a1.5 1.5 0 0 1 0 3H10M12 11l1.4 1.8')],
  Facility: withCoin([sheet, fold]),
  SelectDeposit: signed([safe, wheel], sign.tick),
  Chat: opened('M13.4 15.2H5.8a3 3 0 0 1-3-3V6.6a3 3 0 0 1 3-3h8.6a3 3 0 0 1 3 3v1', polygon('9,9.4 21.2,9.4 21.2,17.4 18.8,17.4,.4 18.8,21.3,.9 13.8,17.4,.8 9,17.4', 2.6)),
  Word: file('#2e78bd', thick(1.6, 'M9 12h6M9 15.4h6M12 18.6h3')),
  Excel: file('#14b573', thick(1.4, 'M8.4 11.8h7.2V18H8.4zM12 11.8V18M8.4 14.9h7.2')),
  PdfFile: file('#d93025', thick(1.2, 'M6.9 17.8v-5h.8a1.45 1.45 0 0 1 0 2.9h-.8M11.2 12.8v5h.3a1.7 1.7 0 0 0 1.7-1.7v-1.6a1.7 1.7 0 0 0-1.7-1.7zM15.3 17.8v-5h1.8M15.3 15.3h1.4')),
  NoRequest: signed([sheet, fold], sign.cross),
};
