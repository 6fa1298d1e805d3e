/*
 * Draws the icons for cards, deposits, copying and documents. Most combine a motif with a few
 * strokes or with a small symbol through `signed`; the constants below hold the parts that several
 * icons share. Icons with fixed colours are built in layers, and the later layers lie on top.
 */
import { box, circle, coloured, dot, moved, sign, signed } from '../pen.mjs';
import { bow, card, disc, heart, pencil, receipt, safe, stripe, wheel } from '../motifs.mjs';

const GREEN = '#00913e';
const GOLD = '#f3af31';

/**
 * The visible part of a sheet that lies behind another. The line stays open and ends about 3 from
 * the top and right edges of `front`, so the two never touch.
 */
const behind = 'M8.8 5.7a2.3 2.3 0 0 1 2.3-2.3h6.4a3 3 0 0 1 3 3v6.5a2.3 2.3 0 0 1-2.3 2.3';
const front = box(3.4, 8.8, 11.8, 11.8);
/**
 * A corner mark of a QR code: a square of 6.8 with a dot at its middle, 3.4 from each side. `Qr`
 * uses three, and fills the fourth corner with five dots around 17,17.
 */
const finder = (x, y) => [box(x, y, 6.8, 6.8, 2), dot(x + 3.4, y + 3.4, 1.1)];
// Moved, to leave more space for a small symbol in the corner.
const deposit = [safe, moved(wheel, { x: -1.2, y: -1 })];

/**
 * Five arms of a snowflake around 11.2,11.4. The sixth, at 120 degrees, is left out, because the
 * drop in `thaw` takes its place at the lower right. The arm at 180 is a plain line without a
 * barb.
 */
const frost = [0, 60, 180, 240, 300].map((turn) => moved(turn === 180 ? 'M0 0v-8.6' : 'M0 0v-8.6M-2.1-7.1 0-5.3l2.1-1.8', { x: 11.2, y: 11.4, turn }));
const thaw = 'M17.9 13.6c1.5 1.7 2.9 3.2 2.9 4.9a2.9 2.9 0 0 1-5.8 0c0-1.7 1.4-3.2 2.9-4.9z';
/**
 * Small enough for the corner of a card, as in `GiftCardRaw`.
 */
const smallHeart = moved(heart, { x: 12.6, y: 12.4, scale: 0.42 });

/**
 * `longTermDeposit` takes just the first element that `signed` returns, then draws its own clock
 * around 17.4,17.4. The gold dot must come before the white hands, or it would cover them; the
 * same order holds for the coin in `BagOfMoney`. In `receipt: [receipt, …]` the key is the icon's
 * name and the value is the imported motif.
 */
export default {
  Balance: [box(3, 9, 8, 3.8, 1.4), box(3, 12.8, 8, 3.8, 1.4), box(3, 16.6, 8, 3.8, 1.4), box(13, 16.6, 8, 3.8, 1.4), circle(17, 8.5, 3.4)],
  Hot: [disc, 'M5.8 5.8l12.4 12.4'],
  Block: signed([box(2.8, 5.4, 18.4, 13.2), circle(10.4, 11.2, 2.5)], sign.lock),
  BlockDeposit: signed(deposit, sign.lock),
  UnFreezing: [frost, thaw],
  EditDeposit: signed(deposit, pencil),
  CopyCard: [box(2.8, 9.4, 14.6, 11, 2.6), 'M2.8 13.4h14.6', 'M7 6.1a2.3 2.3 0 0 1 2.3-2.3h8.9a3 3 0 0 1 3 3v6.4a2.3 2.3 0 0 1-1.2 2'],
  CopyDeposit: [box(3.4, 8.8, 11.8, 10.4), circle(9.3, 14, 1.7), 'M6.3 19.2v1.6M12.3 19.2v1.6', behind],
  CopyReference: ['M7.4 9.8 5.8 20.6M12.2 9.8l-1.6 10.8M4.2 13h10M3.6 17.4h10', behind],
  CopyText: [front, 'M6.6 13h5.4M9.3 16.4H12', behind],
  IR: [card, 'M7.6 9.1v5.8M11.4 14.9V9.1h2.9a1.8 1.8 0 0 1 0 3.6h-2.9M14.2 12.7l2.2 2.2'],
  Qr: [finder(3.6, 3.6), finder(13.6, 3.6), finder(3.6, 13.6), dot(14.6, 14.6, 1), dot(19.4, 14.6, 1), dot(17, 17, 1), dot(14.6, 19.4, 1), dot(19.4, 19.4, 1)],
  Pdf: [
    'M5.2 10.6V5.8a3 3 0 0 1 3-3h5l5.6 5.6v2.2M13.2 2.8v3.6a2 2 0 0 0 2 2h3.6',
    'M4 20.4v-6h1.7a1.8 1.8 0 0 1 0 3.6H4M10.3 14.4v6h.9a2.4 2.4 0 0 0 2.4-2.4v-1.2a2.4 2.4 0 0 0-2.4-2.4zM17 20.4v-6h3.2M17 17.5h2.6',
  ],
  receipt: [receipt, 'M9 11.3l2.2 2.2 4.1-4.3'],
  CardIssue: ['M7 11H5.8a3 3 0 0 1-3-3V6.4a3 3 0 0 1 3-3h12.4a3 3 0 0 1 3 3V8a3 3 0 0 1-3 3H17', 'M7 7.2h10v10.6a3 3 0 0 1-3 3h-4a3 3 0 0 1-3-3z', 'M10.6 17.2h2.8'],
  creditCard: signed([card, stripe], sign.clock),
  debitCard: [card, box(6.2, 8.8, 4.4, 3.6, 1.2), 'M6.2 15.6h5.4M15 15.6h2.6'],
  GiftCard: [box(2.8, 7.9, 18.4, 12.4), bow, 'M15.3 16.2h2'],
  GiftCardStrokeLarger: [card, moved(bow, { y: 4.8 }), 'M12 12.7V19'],
  GiftCardRaw: signed([card, stripe], smallHeart),
  CashCardStrokeLarger: signed([card, stripe], sign.down),
  longTermDeposit: [
    coloured(GREEN, signed(deposit, circle(17.4, 17.4, 3.6))[0]),
    coloured(GOLD, dot(17.4, 17.4, 4.4)),
    coloured('#fff', 'M17.4 15.3v2.3l1.4.9'),
  ],
  BagOfMoney: [
    coloured(GREEN, 'M9.3 7.6C5.6 10.2 3.6 13.4 3.6 16.4a4.2 4.2 0 0 0 4.2 4.2h8.4a4.2 4.2 0 0 0 4.2-4.2c0-3-2-6.2-5.7-8.8zM9.6 7.6 8.2 3.9c1.3.8 2.5.8 3.8 0 1.3.8 2.5.8 3.8 0l-1.4 3.7'),
    coloured(GOLD, dot(12, 14, 3.4)),
    coloured('#fff', 'M12 13v2'),
  ],
};
