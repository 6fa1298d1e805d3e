/*
 * Draws the wallet, bag, payment terminal and coin icons. Outlines are built up in steps, so that
 * signed variants and coloured ones can start from the same parts.
 */
import { box, circle, coloured, dot, filled, polygon, sign, signed, solid } from '../pen.mjs';
import { disc } from '../motifs.mjs';

const GREEN = '#00913e';
const GOLD = '#f3af31';

/**
 * Kept without the clasp, because WalletColorful puts a gold area where wallet has the line.
 */
const pocket = [box(3, 7.6, 18, 12.8), 'M5.6 7.6l9.4-3.7a2 2 0 0 1 2.8 1.9v1.8'];
const wallet = [...pocket, 'M3 11.9h4.1a2.1 2.1 0 0 1 0 4.2H3'];
/**
 * One string with both boxes, handed to signed as a single sign. The boxes share the edge at 14.4
 * + 3.4 = 17.8.
 */
const coins = `${box(13.8, 14.4, 7.4, 3.4, 1.3)}${box(13.8, 17.8, 7.4, 3.4, 1.3)}`;
const bag = polygon('5.4,3.6,2.4 18.6,3.6,2.4 20.2,20.4,3 3.8,20.4,3');
const handle = 'M8.2 8a3.8 3.8 0 0 0 7.6 0';
const terminal = [box(5.2, 6, 13.6, 15.2), 'M8.4 6V2.8h7.2V6M9 10.2h6'];
/**
 * One row of three keys. PosGreen leaves out the lower row, where Pos has keys.
 */
const keys = (y) => [9, 12, 15].map((x) => dot(x, y, 1.05));

export default {
  WalletGreen: signed(wallet, sign.lens),
  WalletBalance: signed(wallet, sign.tick),
  WalletLight: signed(wallet, coins),
  WalletColorful: [coloured(GREEN, pocket), coloured(GOLD, solid('M3.8 11.2h3.4a2.8 2.8 0 0 1 0 5.6H3.8z'))],
  PlusColorFull: [
    coloured(GREEN, signed(pocket, circle(17.4, 17.4, 3.6))[0]),
    coloured(GOLD, dot(17.4, 17.4, 4.4)),
    coloured('#fff', 'M17.4 15.4v4M15.4 17.4h4'),
  ],
  Bag: [bag, handle],
  BagFill: filled(bag, handle),
  Pos: [terminal, keys(13.8), keys(17.2)],
  PosGreen: [signed(terminal, sign.tick), keys(13.8)],
  seke: [disc, 'M8.4 11.4a4.9 4.9 0 0 0 7.2 0'],
  seke2: [circle(9, 15, 5.9), 'M6.7 15.5a3.2 3.2 0 0 0 4.6 0M9.8 6.2a5.9 5.9 0 1 1 8 8'],
};
