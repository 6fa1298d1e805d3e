/*
 * Composes the pictures for empty lists, for problems and for the outcome of an action. Each is
 * built once, when the module loads, by nesting pieces in at(), so inner coordinates count from
 * the origin of the piece around them. Later pieces are painted over earlier ones: a ground comes
 * first, while crumbs and small badges come last. index.mjs merges the three groups into one table
 * with the other scenes, so their keys must be unique across all of them.
 */
import { at, flat, ground, line, solid } from '../draw/pieces.mjs';
import { ellipse, rect } from '../draw/shapes.mjs';
import { bell, bubble, dots, envelope, magnifier, phone, unplugged } from '../props/devices.mjs';
import { coinPlant, openGift, pot } from '../props/gifts.mjs';
import { bankCard, cardHolder, safe, wallet } from '../props/money.mjs';
import { calendar, clipboard, days, receipt, rows, scribble, sheet, writing } from '../props/paper.mjs';
import { barrier, bars, cone, fingerprint, firebird } from '../props/signs.mjs';
import { again, arrowDown, coin, coins, cross, crumbs, leaves, plus, sign, sparks, star } from '../props/small.mjs';
import { picture } from './picture.mjs';

/**
 * The white disc must come second: with radius 28 over 31 it leaves a green ring 3 wide, and in
 * the other order the larger green disc would hide it completely.
 */
const emptyDisc = [flat(ellipse(0, 0, 31), '#d3ecdd'), flat(ellipse(0, 0, 28), '#ffffff')];

/**
 * Order and symmetry matter in several of these. In emptyCard the pale cards stand 30 points left
 * and right of x = 67, turned by -8 and 8, and the main card comes last to cover their inner ends.
 * In fundEmpty the pot follows the plant and so lies over its foot. In emptyTransaction the two
 * arrows are mirror images: y grows downwards, so a tip at -7.6 points up and one at 7.6 points
 * down. The wheel in emptyDeposit is three lines through the centre, whose ends all lie about 14
 * from it.
 */
export const emptyStates = {
  // An animated smile is shown over the empty discs of these three.
  payment: picture('Payment.png', 200, 180,
    ground(100, 166, 84, [110, 44], [42, 16]),
    at(64, 118, bankCard(), { turn: -12, size: 0.86 }),
    at(110, 168, phone([at(0, -20.5, emptyDisc), line('M-22 26H22', '#7fcaa0', 6), line('M-13 41H13', '#ffffff', 5.4)])),
    at(157, 156, coin)),
  noDeposit: picture('noDeposit.png', 217, 206,
    ground(108, 178, 100, [108, 64]),
    at(108.5, 171.3, safe(), { size: 1.2 }),
    at(25, 165, coin, { size: 1.12 }),
    at(196, 177, leaves, { size: 0.94 })),
  noCard: picture('noCard.png', 250, 196,
    ground(125, 166, 98, [125, 62]),
    at(112, 68, bankCard('pale'), { turn: -7 }),
    at(125, 160, cardHolder()),
    at(214, 163, leaves),
    at(38, 152, coin)),

  emptyList: picture('empty-list.png', 200, 180,
    ground(100, 164, 80, [92, 46]),
    at(92, 160, clipboard(rows(3)), { size: 1.06 }),
    at(136, 106, magnifier())),
  emptyTransaction: picture('empty-widgets/tranactions-empty.png', 180, 180,
    ground(90, 168, 74, [90, 44]),
    at(90, 164, receipt([
      at(20, -22, sign('M0 8V-7M-6 -1.4L0 -7.6L6 -1.4'), { size: 0.7 }),
      at(20, 14, sign('M0 -8V7M-6 1.4L0 7.6L6 1.4', 'green'), { size: 0.7 }),
      line('M-25 -22H-7M-25 14H-7', '#ffffff', 7),
    ]), { size: 1.36 })),
  emptyTavoro: picture('empty-widgets/tavoro-empty.png', 200, 93,
    at(70, 88, receipt(writing([30, 54, 54, 36], { top: -28 })), { size: 0.66, turn: -9 }),
    at(116, 90, phone([
      at(0, -30, sign('M0 8V-7M-6 -1.4L0 -7.6L6 -1.4', 'green'), { size: 1.1 }),
      line('M-22 16H22', '#7fcaa0', 8),
      line('M-13 36H13', '#ffffff', 8),
    ]), { size: 0.55 }),
    at(150, 74, coin, { size: 1.08 })),
  emptyCard: picture('empty-widgets/card-empty.png', 131, 46,
    at(37, 22, bankCard('pale'), { size: 0.5, turn: -8 }),
    at(97, 22, bankCard('pale'), { size: 0.5, turn: 8 }),
    at(67, 22, bankCard(), { size: 0.6 })),
  emptyDeposit: picture('empty-widgets/deposit-empty.png', 131, 46,
    at(28, 43, coins(3), { size: 0.8 }),
    at(106, 43, coins(2), { size: 0.8 }),
    at(67, 45, safe(line('M0 -14V14M-12 -7L12 7M12 -7L-12 7', '#00913e', 6)), { size: 0.32 })),
  emptyClub: picture('empty-widgets/club-empty.png', 58, 48,
    at(12, 31, solid(star(10), 'mint', [-1.8, 1.2]), { turn: -12 }),
    at(47, 31, solid(star(10), 'mint', [-1.8, 1.2]), { turn: 12 }),
    at(30, 23, solid(star(20), 'gold', [-2.6, 2]))),
  emptyReport: picture('empty-widgets/report-empty.png', 131, 61,
    at(67, 56, bars([20, 34, 27, 48], ['pale', 'green', 'mint', 'gold'], 15, 7))),
  emptyLoan: picture('empty-loan.png', 200, 180,
    ground(100, 164, 82, [84, 42], [142, 24]),
    at(84, 160, sheet([writing([34, 54, 54, 38], { top: -26 }), at(-6, 36, scribble(), { size: 0.6 })]), { size: 1.2 }),
    at(142, 164, coins(4, 44))),
  emptyChat: picture('emptyChat.png', 285, 225,
    ground(142, 190, 104, [110, 40], [186, 40]),
    at(110, 138, bubble('pale', dots('#7fcaa0')), { size: 1.14, mirror: true }),
    at(176, 82, bubble('green', dots('#ffffff')), { size: 1.36 }),
    crumbs([56, 84, 5.6, '#7fcaa0'], [246, 128, 5.6], [86, 44, -4.4], [252, 70, -3.6, '#7fcaa0'])),
  emptyNotification: picture('notification.png', 171, 150,
    ground(85, 136, 70, [86, 44]),
    at(60, 100, envelope(), { size: 0.84, turn: -8 }),
    at(102, 133, bell, { size: 0.88 }),
    crumbs([24, 48, 4.8, '#7fcaa0'], [152, 34, 5], [38, 24, -3.6])),
  fundEmpty: picture('fund-empty.png', 200, 180,
    ground(100, 164, 84, [66, 30], [134, 40]),
    at(136, 161, bars([46, 70, 98], ['mint', 'green', 'deep'], 24, 8)),
    at(62, 163, [at(0, -50, coinPlant), pot])),
  giftEmptyList: picture('gift-widget/gift-empty-list.png', 200, 180,
    ground(100, 162, 86, [88, 52]),
    at(102, 162, openGift, { size: 0.78 }),
    crumbs([70, 85, 4.6, '#f3af31'], [92, 92, -3], [112, 86, 4, '#7fcaa0'], [134, 95, 4.4, '#f3af31'], [30, 84, 4.6, '#7fcaa0'], [176, 100, 4.6], [22, 112, -3.4], [182, 72, -3.4, '#7fcaa0'])),
  kuknosEmpty: picture('kuknos-empty.png', 171, 171,
    at(87, 130, wallet(), { size: 0.66 }),
    at(82, 72, firebird, { size: 0.7 })),
  rialDigitalEmpty: picture('rial-digital-empty.png', 125, 125,
    ground(62, 108, 52, [62, 38]),
    at(64, 105, wallet(at(8, -14, coin, { size: 1.4 })), { size: 0.74 }),
    at(104, 92, plus, { size: 0.7 })),
  billDirectDebit: picture('billDirectDebit.png', 200, 180,
    ground(100, 164, 84, [112, 50], [54, 24]),
    at(62, 160, receipt(writing([26, 50, 50, 36], { top: -26, left: -25 })), { size: 1.12 }),
    at(118, 161, calendar(days(6)), { size: 1.04 }),
    at(160, 136, again)),
};

/**
 * In error, everything sits in one group moved to x = 100, so inner positions count from the
 * picture's middle: the sparks at -4 end up at 96. In update, the bar is two lines with the same
 * start and thickness. The pale one is 44 long and the green one 26, which shows about 59%
 * progress; the green line must come second, or the pale one would cover it entirely.
 */
export const problems = {
  error: picture('error.png', 200, 144,
    at(100, 0, [ground(0, 130, 82, [0, 52]), at(0, 135, unplugged, { size: 0.88 }), at(-4, 21, sparks, { size: 0.82 })])),
  underConstruction: picture('under-construction.png', 220, 190,
    ground(110, 168, 94, [104, 66], [180, 22]),
    at(102, 166, barrier, { size: 1.12 }),
    at(180, 171, cone, { size: 0.94 })),
  update: picture('update.png', 133, 138,
    ground(66, 126, 54, [66, 34]),
    at(68, 126, phone([at(0, -12, arrowDown, { size: 1.24 }), line('M-22 38H22', '#7fcaa0', 6), line('M-22 38H4', '#00913e', 6)]), { size: 0.74 }),
    crumbs([20, 46, 4.6, '#7fcaa0'], [116, 36, 4.6], [112, 84, -3.4, '#7fcaa0'])),
  disableFingerPrint: picture('disableFingerPrint.png', 138, 138,
    ground(69, 124, 54, [69, 38]),
    at(70, 64, [solid(rect(-46, -50, 92, 104, 26), 'green', [-8, 4.6]), flat(ellipse(0, 2, 38), 'white'), at(0, 3, fingerprint('#00913e'), { size: 0.84 })]),
    at(112, 104, cross, { size: 0.84 })),
};

/**
 * The symbol's path d counts from the disc's centre, because both use (12.4, 11.6); change the two
 * together. With radius 10.6 the disc leaves 1 point free above and on the right, and 1.8 below
 * and on the left, the direction in which the offset [-0.9, 0.8] points.
 */
const outcome = (file, color, d) => picture(file, 24, 24, solid(ellipse(12.4, 11.6, 10.6), color, [-0.9, 0.8]), at(12.4, 11.6, line(d, '#ffffff', 2.3)));

export const outcomes = {
  success: outcome('success.png', 'green', 'M-4.4 0.4L-1.2 3.6L4.8 -3'),
  failed: outcome('FAILED.png', 'red', 'M-3.5 -3.5L3.5 3.5M3.5 -3.5L-3.5 3.5'),
  unknown: outcome('UNKNOWN.png', 'gold', 'M-2.8 -2.8C-2.6 -6.6 3.2 -6.4 3 -2.6C2.9 -0.6 0 -0.6 0 1.4M0 5.2V5.21'),
};
