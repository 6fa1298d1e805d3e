// The timing of the introduction's slides, and the positions of the objects.
import { group, layer } from '../lottie.mjs';

/** The frames at which the second and later slides begin, and the last frame. */
export const [EASY, CARDS, BOTH, HANDS, END] = [66, 85, 189, 362, 408];

/**
 * An object of the introduction, positioned relative to the middle of the floor, in the units of the app's pictures.
 */
export const actor = (name, things, { from, to, ...placing } = {}) =>
  layer(name, [group(things, placing)], { move: [195, 488], scale: 1.7, from, to });

/** The scale of the phone when it is beside the cards, the savings or the customer. */
export const BESIDE = 0.86;

/** The positions of the phone and the customer at the end. */
export const [PHONE_AT, CUSTOMER_AT] = [-46, 53];
