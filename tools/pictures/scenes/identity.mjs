// The steps of the identity check for new customers. Most are shown at 68 × 51 beside a step's text, and three times as
// large on the card on Home.
import { at, flat, ground, line, solid } from '../draw/pieces.mjs';
import { polygon, rect, trace } from '../draw/shapes.mjs';
import { phone, portrait, viewfinder } from '../props/devices.mjs';
import { clipboard, idCard, idCardBack, pen, pencil, rows, scribble, sheet, writing } from '../props/paper.mjs';
import { clock, cross, sign, tick } from '../props/small.mjs';
import { picture } from './picture.mjs';

/**
 * The pieces arrive as one array inside the picture's own list, so a drawing may be nested:
 * [ground, [piece, piece]]. The ground comes first because later pieces are painted over it.
 */
const step = (file, ...drawing) => picture(file, 200, 150, ground(100, 134, 84, [100, 46]), drawing);

/**
 * Built once and shared by cDInit, cDRecordingVideo and video, so a change here shows in all
 * three. The viewfinder and the portrait have the same offset (0, -2); move them together to keep
 * the face in its frame.
 */
const selfie = phone([
  at(0, -2, viewfinder(68, 87)),
  at(0, -2, portrait),
  line('M-17 57H17', '#14b573', 7.2),
]);

/**
 * A list, so that one at() call moves and scales the sign and the white camera together. The body
 * ends at x = 3 and the lens begins at x = 5, which leaves a gap of 2 through which the sign
 * shows.
 */
const camera = [
  sign(''),
  flat(rect(-11, -7, 14, 14, 4), '#ffffff'),
  flat(polygon([[5, -2], [11.5, -6.5], [11.5, 6.5], [5, 2]], 1.6), '#ffffff'),
];

/**
 * The viewfinder follows the card so that its lines stay visible where the two overlap. The card
 * is a parameter because front and back share this layout.
 */
const photographed = (file, card) => step(file,
  at(101, 66, card, { size: 1.2 }),
  at(100, 67, viewfinder(164, 108, '#f3af31', 6)));

/** The whole card, as it should fill the camera's frame. */
const guide = (file, card) => picture(file, 270, 200, at(138, 98, card, { size: 2.34 }));

/**
 * unseen.mjs reuses cDFrontCard, cDBackCard, cDSignature and cards by key, so renaming one of them
 * must be done there as well. The entries cDRecordingVideo and video hold the same pieces
 * separately, and a change to one doesn't reach the other.
 */
export const identity = {
  cDInit: step('customer-definition/cDInit.png',
    at(58, 84, idCard, { turn: -9, size: 0.9 }),
    at(110, 135, selfie, { size: 0.82 }),
    at(150, 104, tick, { size: 0.92 })),
  cDForm: step('customer-definition/fillingForm.png',
    at(94, 134, clipboard(rows(3)), { size: 0.96 }),
    at(124, 104, pencil, { size: 0.9 })),
  cDFrontCard: photographed('customer-definition/takeFrontCardPic.png', idCard),
  cDBackCard: photographed('customer-definition/takeBackCardPic.png', idCardBack()),
  cDSignature: step('customer-definition/takeCustomerSignature.png',
    at(92, 92, [solid(rect(-64, -42, 128, 84, 12), 'pale', [-7, 4.6]), line('M-46 24H46', '#ffffff', 4.6), at(-4, -2, scribble('#007834', 5), { size: 1.16 })]),
    at(136, 92, pen, { size: 0.94 })),
  cDRecordingVideo: step('customer-definition/recordingVideo.png',
    at(98, 135, selfie, { size: 0.82 }),
    at(140, 104, camera, { size: 1.04 })),
  cDResult: step('customer-definition/resultOfRegistration.png',
    at(92, 134, sheet([at(0, -18, portrait, { size: 0.66 }), writing([44, 30], { top: 22, left: -22 })]), { size: 1.14 }),
    at(140, 104, clock, { size: 1.06 })),
  cDRejected: step('customer-definition/rejected.png',
    at(92, 134, sheet([writing([30, 54, 54, 54, 34], { top: -22 })]), { size: 1.14 }),
    at(140, 104, cross, { size: 1.06 })),
  quotation: picture('quotation.png', 16, 14, at(8.1, 6.8, quote(), { size: 0.32 })),
  iDCard: picture('IDCard.png', 240, 170,
    ground(120, 152, 100, [120, 70]),
    at(122, 84, idCardBack(true), { size: 1.8 })),
  idFront: guide('iDFrontPic.png', idCard),
  idBack: guide('iDBackPic.png', idCardBack()),
  frontCard: photographed('frontCard.png', idCard),
  backCard: photographed('backCard.png', idCardBack()),
  video: step('video.png',
    at(98, 135, selfie, { size: 0.82 }),
    at(140, 104, camera, { size: 1.04 })),
  cards: step('cards.png',
    at(86, 58, idCard, { size: 1.06, turn: -7 }),
    at(114, 92, idCardBack(), { size: 1.06, turn: 4 })),
};

/**
 * Stays a function declaration because the table above calls it while the module loads; a const
 * defined down here would not be initialised yet and would throw.
 */
function quote() {
  const mark = trace('M-11 -9C-11 -15 -7 -19 -1 -19C6 -19 10 -14 10 -6C10 7 3 16 -7 20C-10 21 -12 17 -9 15C-4 12 -1 8 0 2C-7 2 -11 -3 -11 -9Z');
  // Each mark is about 21 wide, from -11 to 10, so the pair reaches from -24 to 23. At size 0.32
  // these 47 units become about 15 points, which just fits the picture's width of 16.
  return [at(-13, 0, flat(mark, '#7fcaa0')), at(13, 0, flat(mark, '#7fcaa0'))];
}
