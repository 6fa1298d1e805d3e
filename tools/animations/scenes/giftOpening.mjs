// A gift whose lid lifts: a coin looks out and hides again.
import { animation, arrive, group, keys, layer, leave } from '../lottie.mjs';
import { features } from '../props/face.mjs';
import { giftBox, giftLid } from '../props/gift.mjs';
import { bigCoin, ground } from '../props/things.mjs';

const place = { move: [102, 178], scale: 0.8 };
/**
 * Width and height change against each other, 1.04 with 0.94, so the box seems to keep its volume.
 * The first squash is deepest at 18, when the lid jumps off; the last begins at 134, when the lid
 * lands.
 */
const squeeze = keys(
  [10, [1, 1]],
  [18, [1.04, 0.94]],
  [26, [0.98, 1.03]],
  [34, [1, 1]],
  [134, [1, 1]],
  [140, [1.03, 0.96]],
  [150, [1, 1]],
);
const CLOSED = [0, 0];
const OPEN = [-7, -45];

const lid = group(giftLid, {
  about: [-50, -70],
  move: keys([18, CLOSED], [34, OPEN, arrive], [116, OPEN], [134, CLOSED, leave]),
  turn: keys([18, 0], [36, -17, arrive], [46, -14], [112, -14], [134, 0, leave]),
});

const glance = keys([50, [0, 0]], [58, [-3.5, 0]], [72, [-3.5, 0]], [82, [3.5, 0]], [96, [3.5, 0]], [104, [0, 0]]);
/**
 * Listed before the box, the coin is drawn behind it. It must be back down at 122, before the lid
 * closes at 134.
 */
const coin = group([...bigCoin, ...features({ glance, colour: '#ffffff' })], {
  move: keys([24, [6, -50]], [44, [8, -96], arrive], [106, [8, -96]], [122, [6, -50], leave]),
  scale: 0.6,
});

export default animation({ size: [200, 200], rate: 60, frames: 190 }, [
  layer('ground', ground([180, 24]), place),
  layer('gift', [group([coin, ...giftBox, lid], { scale: squeeze })], place),
]);
