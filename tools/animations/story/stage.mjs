// The intro's stage: its slides' cuts, and the place where everything stands.
import { group, layer } from '../lottie.mjs';

/** The frames at which the intro's second and later slides begin; the last is its end. */
export const [EASY, CARDS, BOTH, HANDS, END] = [66, 85, 189, 362, 408];

/** Something on the stage, drawn in the pictures' measure around the middle of the ground. */
export const actor = (name, things, { from, to, ...placing } = {}) =>
  layer(name, [group(things, placing)], { move: [195, 488], scale: 1.7, from, to });

/** How large the phone is beside cards, savings and the customer. */
export const BESIDE = 0.86;

/** Where the phone and the customer stand at the end. */
export const [PHONE_AT, CUSTOMER_AT] = [-46, 53];
