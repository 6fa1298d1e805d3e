// The objects that the face looks at: the first coin, the cards of all banks, and the savings beside the card.
import { arrive, group, keys, leave, linear } from '../lottie.mjs';
import { card, coin, leaves, safe } from '../props/things.mjs';
import { actor, BOTH, CARDS, EASY, HANDS } from './stage.mjs';

/** The coin rolls to the safe, and later jumps into the phone. */
export const firstCoin = actor('first coin', coin(keys([14, -400], [46, 0, arrive])), {
  move: keys([14, [-135, -12]], [46, [-80, -12], arrive], [EASY, [-80, -12]], [EASY + 11, [0, -60], leave]),
  scale: keys([EASY, 1], [EASY + 12, 0, leave]),
});

/**
 * Grows past its full size to 1.08 by frame 42 and settles at 1 by 48. The key at EASY repeats
 * that 1, so the leaves hold still until they shrink away by frame 75, before CARDS (85).
 */
export const plant = actor('leaves', leaves, {
  move: [84, 1],
  scale: keys([26, 0], [42, 1.08, arrive], [48, 1], [EASY, 1], [EASY + 9, 0, leave]),
});

/**
 * `ownCard` takes only the place from here and writes its own first scale, 0.6, so a new scale has
 * to be changed there too.
 */
const behindPhone = { place: [0, -84], turn: 0, scale: 0.6 };

/** A card comes out from behind the phone to its position, and later moves back. */
const shown = ([x, y], turn, start, end) => ({
  move: keys([start, behindPhone.place], [start + 26, [x, y], arrive], [end, [x, y]], [end + 20, behindPhone.place, leave]),
  turn: keys([start, 0], [start + 19, turn * 1.25, arrive], [start + 28, turn], [end, turn], [end + 20, 0, leave]),
  scale: keys([start, behindPhone.scale], [start + 26, 0.82, arrive], [end, 0.82], [end + 20, behindPhone.scale, leave]),
  from: start,
  to: end + 20,
});

const blue = { front: ['#69a8e0', '#2e78bd', '#215d97'], edge: '#194a7a' };
const dark = { front: ['#12a05f', '#007834', '#04562a'], edge: '#033f1f' };
const light = { front: ['#a6dcbf', '#7fcaa0', '#5fb488'], edge: '#459a6e' };

/**
 * Keys have to stay in ascending order, so a card's end must come later than its start + 28, where
 * its turn settles. The lower left card has the least room: it starts at 147, settles at 175 and
 * leaves from 189.
 */
export const otherCards = [
  actor('card below at the left', card('arch', light, -29), shown([-61, -64], -5, CARDS + 62, BOTH)),
  actor('card below at the right', card('bars', dark), shown([61, -56], 7, CARDS + 46, BOTH + 4)),
  actor('card at the right', card('diamonds', blue), shown([60, -124], 13, CARDS + 12, BOTH + 8)),
];

/**
 * Three keys for a dip of 4 units, spread into a longer `move`. It ends where it began, so the
 * next key can hold the same place.
 */
const nod = (frame, [x, y]) => [
  [frame, [x, y]],
  [frame + 5, [x, y + 4], arrive],
  [frame + 14, [x, y]],
];
const CARD_PLACE = [-63, -37];
/**
 * The coin leaves the savings at GO (245) and lands at 287, then leaves the card at BACK (299) and
 * lands at 341. WAY is shared by the flights and both nods, which start 2 frames before a landing
 * and are lowest 3 frames after it.
 */
const [GO, BACK, WAY] = [BOTH + 56, BOTH + 110, 42];

/** The bank's own card stays, beside the savings. */
export const ownCard = actor('own card', card('ring', {}, -29), {
  move: keys(
    [CARDS + 29, behindPhone.place],
    [CARDS + 55, [-60, -134], arrive],
    [BOTH + 6, [-60, -134]],
    [BOTH + 32, CARD_PLACE],
    ...nod(GO + WAY - 2, CARD_PLACE),
    [HANDS, CARD_PLACE],
    [HANDS + 14, behindPhone.place, leave],
  ),
  turn: keys(
    [CARDS + 29, 0],
    [CARDS + 48, -18, arrive],
    [CARDS + 57, -14],
    [BOTH + 6, -14],
    [BOTH + 32, -7],
    [HANDS, -7],
    [HANDS + 14, 0, leave],
  ),
  scale: keys(
    [CARDS + 29, 0.6],
    [CARDS + 55, 0.82, arrive],
    [BOTH + 6, 0.82],
    [BOTH + 32, 0.95],
    [HANDS, 0.95],
    [HANDS + 14, 0.4, leave],
  ),
  from: CARDS + 29,
  to: HANDS + 15,
});

/**
 * The flights start and end at the x of this place and of CARD_PLACE, so they follow when either
 * moves sideways. Their heights are fixed in `flight`.
 */
const SAFE_PLACE = [71, 4];
/**
 * The nod runs from 339 to 353 and must be over before HANDS (362), the next key of `move`.
 */
export const savings = actor('savings', safe(), {
  move: keys(...nod(BACK + WAY - 2, SAFE_PLACE), [HANDS, SAFE_PLACE], [HANDS + 14, [0, -60], leave]),
  scale: keys([BOTH + 30, 0], [BOTH + 43, 0.55, arrive], [BOTH + 51, 0.51], [HANDS, 0.51], [HANDS + 14, 0, leave]),
  from: BOTH + 30,
  to: HANDS + 15,
});

/** Money flies over the phone from the savings to the card, and back. */
const flight = (name, start, from, to) =>
  actor(
    name,
    [
      group([group(coin(keys([start, 0], [start + WAY, to < from ? -360 : 360, linear])), { scale: 0.9 })], {
        move: keys(
          [start, [0, -42]],
          [start + WAY / 2, [0, -188], [0.2, 0.75, 0.5, 1]],
          [start + WAY, [0, -38], [0.5, 0, 0.8, 0.25]],
        ),
      }),
    ],
    { move: keys([start, [from, 0]], [start + WAY, [to, 0], [0.4, 0.2, 0.6, 0.8]]), from: start, to: start + WAY },
  );

/**
 * The coin spins the way it travels: from 71 to -63 it turns by -360 degrees, and on the way back
 * by 360.
 */
export const flights = [
  flight('to the card', GO, SAFE_PLACE[0], CARD_PLACE[0]),
  flight('to the savings', BACK, CARD_PLACE[0], SAFE_PLACE[0]),
];
