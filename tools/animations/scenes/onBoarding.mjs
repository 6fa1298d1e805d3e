// The animation of the introduction, with one part for each slide: a safe wakes up, becomes a phone, collects the cards
// of all banks, moves money between savings and card, and ends beside the customer.
import { animation, keys } from '../lottie.mjs';
import { ground } from '../props/things.mjs';
import { body, joy, mark } from '../story/customer.mjs';
import { face, hero } from '../story/hero.mjs';
import { firstCoin, flights, otherCards, ownCard, plant, savings } from '../story/money.mjs';
import { actor, CARDS, EASY, END, HANDS } from '../story/stage.mjs';

const shadow = { scale: keys([EASY, [7.7, 0.75]], [CARDS, [6.6, 0.75]], [HANDS, [6.6, 0.75]], [HANDS + 28, [9.6, 0.85]]) };

export default animation({ size: [390, 560], rate: 45, frames: END + 2 }, [
  actor('ground', ground([216, 27], shadow)),
  flights,
  otherCards,
  ownCard,
  plant,
  hero,
  body,
  firstCoin,
  savings,
  mark,
  joy,
  face,
]);
